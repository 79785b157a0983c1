import { useRef } from 'react'
import { useStore } from 'react-redux'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { Id } from '#/app/ids'
import type { RootState } from '#/app/store/rootState'
import { getPage } from '#/app/store/usePages'

/** Polls and the quiz name their texts differently. */
interface Texts {
  questionText?: string
  text?: string
}
export const textOf = ({ questionText, text = questionText }: Texts) => text

const lists = {
  poll: {
    endpoint: endpointSchema.admin.polls,
    items: 'polls',
    listed: (state: RootState) => state.polls.polls,
  },
  onboarding: {
    endpoint: endpointSchema.admin.onboarding,
    items: 'questions',
    listed: (state: RootState) => state.onboardingQuestions.onboardingQuestions,
  },
}

/**
 * A new question whose answer got lost may be there all the same. It is looked for before it is sent again, or it would
 * be written twice.
 */
export const useLostQuestion = (kind: keyof typeof lists) => {
  const { endpoint, items, listed } = lists[kind]
  const store = useStore<RootState>()
  const lost = useRef<{ text?: string; before: string[] }>(undefined)

  return {
    /** Called before the list is loaded again. */
    remember: (question: Texts) => {
      lost.current = { text: textOf(question), before: listed(store.getState()).map(({ id }) => String(id)) }
    },
    /** Gives its id. An older question may have the same text. */
    find: async () => {
      if (!lost.current) return undefined
      const { text, before } = lost.current
      const page = await getPage<Texts & { id: Id }>(endpoint, 0, items).catch(() => undefined)
      return page?.items?.find(found => textOf(found) === text && !before.includes(String(found.id)))?.id
    },
  }
}
