import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { Provider } from 'react-redux'
import { getProfileActions, INITIAL_STATE } from '#/app/session/profile'
import { startApp } from '#/tests/realApp'
import { useSaveLog } from './saveLog'

beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true }))

const save = { upc: '0041570054161', source: 'ImageProposals' }

function Editor() {
  const logSave = useSaveLog()
  return (
    <>
      <button type="button" onClick={() => logSave({ ...save, changedFields: ['name', 'brand'] })} />
      <button type="button" onClick={() => logSave({ ...save, changedFields: [] })} />
    </>
  )
}

const dataEntry = { isDataEntry: true }
const promoted = { isDataEntry: true, isPromotedDataEntry: true }
const admin = { isAdmin: true }

test.each([
  ['data entry', dataEntry, true],
  ['promoted data entry', promoted, true],
  ['data entry who is an admin too', { ...dataEntry, ...admin }, true],
  ['promoted data entry who is an admin too', { ...promoted, ...admin }, false],
  ['an admin', admin, false],
])('whether the statistics hear of saves by %s', async (_who, roles, isHeard) => {
  globalThis.dudovadizivadEvents = []
  const { store } = startApp()
  store.dispatch(getProfileActions.success({ ...INITIAL_STATE, ...roles }))
  const root = createRoot(document.body.appendChild(document.createElement('div')))
  await act(async () =>
    root.render(
      <Provider store={store}>
        <Editor />
      </Provider>,
    ),
  )
  for (const button of document.querySelectorAll('button')) button.click()
  await act(async () => root.unmount())

  const params = { productName: save.upc, source: save.source, timestamp: expect.stringMatching(/ GMT$/) }
  const events = [
    { name: 'de_save', params: expect.objectContaining({ ...params, changedFields: '["name","brand"]' }) },
    { name: 'de_save_no_changes', params: expect.not.objectContaining({ changedFields: expect.anything() }) },
  ]
  expect(globalThis.dudovadizivadEvents).toEqual(isHeard ? events : [])
})
