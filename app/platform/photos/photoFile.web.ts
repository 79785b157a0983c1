import { REST_IMAGE_TYPE } from '#/app/constants'
import { downloadPhoto } from './downloadPhoto'
import type { FormFile } from './photoFile'

export type { FormFile } from './photoFile'

export const photoFile = async (address: string, name: string): Promise<FormFile> => {
  const photo = await downloadPhoto(address)
  return new File([await photo.blob()], name, { type: REST_IMAGE_TYPE })
}
