import { change, demand, demandById, refuseIf } from '#/backend/changes'
import type { Poll } from '#/backend/records/types'
import { type ApiRoutes, readPage, takePage } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'
import { countVotes } from '#/backend/votes'

const isType = (type: string): type is Poll['type'] => ['single_choice', 'multiple_choice'].includes(type)

/** The questions of the week, as admins write them. */
export const pollEditRoutes = (api: ApiRoutes, state: State) => {
  const findPoll = (id: unknown) => demandById(state.records.polls, id, 'Poll not found')

  const describe = ({ votes, options, ...poll }: Poll) => ({
    ...poll,
    options: options.map((option, priorityOrder) => ({ ...option, priorityOrder })),
  })

  api.get(
    '/admin/polls',
    change(context => {
      const { polls } = state.records
      return { polls: takePage(polls, readPage(context, 10)).map(describe), total: polls.length }
    }),
  )

  api.get(
    '/admin/poll/:id',
    change(context => {
      const found = findPoll(context.req.param('id'))
      const poll = describe(found)
      if (context.req.query('withStatistics') !== 'true') return { poll }
      const chosen = Object.values(found.votes).flat()
      const votesOf = ({ id }: { id: number }) => chosen.filter(vote => vote === id).length
      return { poll: { ...poll, ...countVotes(poll.options, votesOf) } }
    }),
  )

  /** A new poll comes before all others, so that it is the one that shoppers get as soon as it is enabled. */
  const save = (find?: (id: unknown) => Poll) =>
    change(async context => {
      const { records } = state
      const { id, questionText, type, isEnabled, options } = await readJson(context, {
        id: '',
        questionText: '',
        type: '',
        isEnabled: false,
        options: [{ id: '', optionText: '', priorityOrder: 0 }],
      })
      const known = find?.(id)
      const isComplete =
        questionText.trim() && options.length > 0 && options.every(option => option.optionText.trim())
      refuseIf(!isComplete, 'Please enter a question and its answers')
      const poll = {
        id: known?.id ?? records.nextId(),
        questionText,
        type: demand(isType(type) ? type : undefined, 'Unknown type of poll'),
        isEnabled,
        options: options
          .toSorted((one, other) => one.priorityOrder - other.priorityOrder)
          .map(({ id: optionId, optionText }) => ({
            id: known?.options.find(option => String(option.id) === optionId)?.id ?? records.nextId(),
            optionText,
          })),
        votes: known?.votes ?? {},
      }
      if (known) Object.assign(known, poll)
      else records.polls.unshift(poll)
    })

  api.post('/admin/poll/create', save())
  api.post('/admin/poll/update', save(findPoll))
  api.delete(
    '/admin/poll/delete/:id',
    change(context => {
      const deleted = findPoll(context.req.param('id'))
      state.records.polls = state.records.polls.filter(poll => poll !== deleted)
    }),
  )
}
