import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { useLayoutAnimationAfterMount } from '#/app/layoutAnimation'
import { FieldBlock, FieldLoader, FieldValue } from './FieldBlock'
import { useLookUp } from './useLookUp'

interface Props {
  /** Id of the person's profile. */
  id?: Id | null
  title?: string
  light?: boolean
}

/** Who of the staff did something with the record, by name. */
export function UpdateByUserInfo({ id, title = 'Recently Updated', light }: Props) {
  const name = useLookUp(id, findName, '')
  useLayoutAnimationAfterMount(name)
  if (!id || name === '') return null

  return (
    <FieldBlock title={title} light={light}>
      {name === undefined ? <FieldLoader /> : <FieldValue>{name}</FieldValue>}
    </FieldBlock>
  )
}

interface Reply extends ServerReply {
  user?: { firstname?: string; lastname?: string; email?: string; username?: string }
}

const findName = async (id: Id) => {
  const endpoint = endpointSchema.employee.getUser.withId(encodeURIComponent(id))
  const { user } = await askServer<Reply>(endpoint, { omitsContentType: true })
  const { firstname, lastname, email, username } = user ?? {}
  return (firstname && lastname && `${firstname} ${lastname}`) || email || username || ''
}
