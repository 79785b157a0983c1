import { Methods } from '#/app/api/apiClient'
import { endpointSchema } from '#/app/api/endpointSchema'
import { GENERAL_FAILURE, succeeded } from '#/app/api/replies'
import { showAlert } from '#/app/platform/alert'
import type { RoleFlags } from '#/app/session/profile'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { sendWrite } from '#/staff/kit/sendWrite'

/** Ids of entries that the server doesn't know yet begin with it. */
export const NEW_ID_PREFIX = 'new_'
export const isNew = ({ id }: { id: string }) => id.startsWith(NEW_ID_PREFIX)

interface Save {
  profile: RoleFlags
  dictionary: 'ingredients/bulk' | 'allergens/bulk'
  changes: { created: object[]; updated: object[] }
  /** What the server brings up to date afterwards. */
  index: keyof (typeof endpointSchema)['catalog/index'] & string
  /** Stands under the good news. */
  successText?: string
}

/** Shows the answer as it came. */
export const tellFailure = (answer?: unknown) => {
  showAlert(GENERAL_FAILURE, answer instanceof Error ? answer.message : JSON.stringify(answer))
}

/**
 * Saves all changes of a dictionary at once, then has the server judge by them. An alert tells how it went. Once the
 * changes are saved they must not be sent again, whatever became of the index.
 */
export const saveDictionary = async ({ profile, dictionary, changes, index, successText }: Save) => {
  const isSaved = await sendWrite({
    endpoint: endpointByRole(profile, dictionary, 'admin', 'promoteddataentry'),
    json: changes,
    judge: succeeded,
    tell: tellFailure,
  })
  let isIndexed = false
  if (isSaved)
    await sendWrite({
      endpoint: endpointSchema['catalog/index'][index],
      method: Methods.POST,
      // The changes are safe, and the next index takes them along: a refusal is not worth an alert.
      judge: () => true,
      onDone: reply => {
        isIndexed = succeeded(reply)
        if (isIndexed) showAlert('Sync started successfully', successText)
      },
      tell: tellFailure,
    })
  return { isSaved, isIndexed }
}
