import type { User } from '#/backend/records/types'
import { type ApiRoutes, refuse, succeed } from '#/backend/replies'
import { readJson } from '#/backend/requests'
import type { State } from '#/backend/state'

const ROOT = '/catalog/navigation/poll'

/** The question of the week, which everybody answers once. */
export const pollRoutes = (api: ApiRoutes, state: State) => {
  /** Only the first poll that is enabled is asked. */
  const findOpenPoll = ({ id }: User) => {
    const current = state.records.polls.find(({ isEnabled }) => isEnabled)
    return current?.votes[id] ? undefined : current
  }

  api.get(ROOT, context => {
    const poll = findOpenPoll(context.var.user)
    if (!poll) return succeed(context)
    const { votes, ...question } = poll
    return succeed(context, { poll: question })
  })

  api.post(`${ROOT}/vote`, async context => {
    const { user } = context.var
    const { optionsIds } = await readJson(context, { optionsIds: [0] })
    const poll = findOpenPoll(user)
    if (!poll) return refuse(context, 'You have answered already')
    const isOffered = optionsIds.every(id => poll.options.some(option => option.id === id))
    const isOneTooMany = poll.type === 'single_choice' && optionsIds.length > 1
    if (!isOffered || isOneTooMany || optionsIds.length === 0)
      return refuse(context, 'Please choose from the answers')
    poll.votes[user.id] = optionsIds
    return succeed(context, {}, 'Vote counted')
  })
}
