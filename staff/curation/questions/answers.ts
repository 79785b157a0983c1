import type { Id } from '#/app/ids'

/** One of the answers that shoppers choose from, in the editor of its question. */
export interface Answer {
  id: Id
  optionText: string
  /** Answers about stores or allergens come from the catalogue, so staff can only read them. */
  isEditable?: boolean
  totalVotes?: number
  totalVotesInPercentage?: number
}

let added = 0

/** An empty answer, with an id that the server never sees. */
export const newAnswer = (): Answer => {
  added += 1
  return { id: `NEW_${added}`, optionText: '', isEditable: true }
}

export const isNewAnswer = ({ id }: Answer) => String(id).startsWith('NEW_')
