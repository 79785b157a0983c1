import { createContext, useContext } from 'react'
import { type PickedImage, pickImage } from '#/ui/pickImage'
import { useOnePress } from '#/ui/useOnePress'

/** Covers the form of the editor around it, or shows it again. */
export const CoverForm = createContext((_isCovered: boolean) => {})

/**
 * Wraps handlers that fetch something for the form. Until it is there the form is covered, or it would be saved without
 * it. Only one of them works at a time.
 */
export const useAwaited = () => {
  const coverForm = useContext(CoverForm)
  const once = useOnePress()

  return <Details extends unknown[]>(fetchPart: (...details: Details) => Promise<void>) =>
    once(async (...details: Details) => {
      coverForm(true)
      try {
        await fetchPart(...details)
      } finally {
        coverForm(false)
      }
    })
}

/** Lets people choose a photo for the form. */
export const usePickPhoto = () => {
  const awaited = useAwaited()
  return awaited(async (take: (photo: PickedImage) => void, largestSide?: number) => {
    const photo = await pickImage(largestSide, largestSide)
    if (photo) take(photo)
  })
}
