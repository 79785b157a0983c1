import { createContext, useContext } from 'react'
import { type PickedImage, pickImage } from '#/ui/pickImage'
import { useOnePress } from '#/ui/useOnePress'

/** Covers the form of the editor around it, or shows it again. */
export const CoverForm = createContext((_isCovered: boolean) => {})

/** Lets people choose a photo for the form. Until it is there the form is covered, or it would be saved without it. */
export const usePickPhoto = () => {
  const coverForm = useContext(CoverForm)
  const once = useOnePress()

  return once(async (take: (photo: PickedImage) => void, largestSide?: number) => {
    coverForm(true)
    try {
      const photo = await pickImage(largestSide, largestSide)
      if (photo) take(photo)
    } finally {
      coverForm(false)
    }
  })
}
