import { act, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import type { PageRequest } from './pagedSteps'
import { usePages } from './usePages'

type Pages = ReturnType<typeof usePages<string>>
type Reply = Awaited<ReturnType<Props['ask']>>

interface Props {
  ask: Parameters<typeof usePages<string>>[0]
  onShow: (pages: Pages) => void
}

function Screen({ ask, onShow }: Props) {
  const pages = usePages<string>(ask)
  useEffect(() => onShow(pages))
  return null
}

/** A screen whose requests the test answers, each by its number. */
const openScreen = async () => {
  let pages = {} as Pages
  const onShow: Props['onShow'] = shown => {
    pages = shown
  }
  const requests: { answer: (reply: Reply) => void; fail: (reason?: unknown) => void }[] = []
  const ask: Props['ask'] = () => new Promise((answer, fail) => requests.push({ answer, fail }))
  const root = createRoot(document.createElement('div'))
  await act(async () => root.render(<Screen ask={ask} onShow={onShow} />))

  return {
    pages: () => pages,
    load: (request: PageRequest) => act(async () => void pages.load(request)),
    answer: (place: number, ...items: string[]) =>
      act(async () => requests[place]?.answer({ status: 'success', items, total: 60 })),
    refuse: (place: number) => act(async () => requests[place]?.answer({ status: 'failed' })),
    fail: (place: number) => act(async () => requests[place]?.fail()),
  }
}

beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true }))

test('a page that a refresh has overtaken neither joins the list nor leaves it loading', async () => {
  const screen = await openScreen()
  await screen.answer(0, 'bread')
  await screen.load({ isMoreFetching: true, page: 1 })
  await screen.load({ isRefreshing: true })
  await screen.answer(1, 'butter')
  expect(screen.pages().paging).toMatchObject({ isMoreFetching: false, isRefreshing: true })
  await screen.answer(2, 'new bread')

  expect(screen.pages().items).toEqual(['new bread'])
  expect(screen.pages().paging).toMatchObject({ isRefreshing: false, arrivedPage: 0 })
})

test.each(['fail', 'refuse'] as const)('a page whose request ends with "%s" is the next one', async end => {
  const screen = await openScreen()
  expect(screen.pages().paging.isInitialFetching).toBe(true)
  await screen.answer(0, 'bread')
  await screen.load({ isMoreFetching: true, page: 1 })
  await screen[end](1)

  expect(screen.pages().items).toEqual(['bread'])
  expect(screen.pages().paging).toMatchObject({ isMoreFetching: false, arrivedPage: 0, isFinished: false })
})
