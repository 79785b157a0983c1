import { Directory, Paths } from 'expo-file-system'

/** Where photos lie that were taken, picked, cut or copied. Each takes megabytes. */
const photoFolders = ['Camera', 'ImagePicker', 'ImageManipulator', 'photos']

const REMOVAL_DELAY_MS = 5000

/** A failure is made up for by a later start. */
const attempt = (work: () => void) => {
  try {
    work()
  } catch {}
}

/**
 * Removes the photos of earlier runs, to which nothing refers any more. A start only puts them aside: their removal would
 * hold up the first screen, and by then there may be new ones.
 */
for (const name of photoFolders) {
  const aside = `old-${name}`
  attempt(() => {
    const photos = new Directory(Paths.cache, name)
    if (photos.exists) photos.rename(aside)
  })
  setTimeout(() => {
    attempt(() => {
      const photos = new Directory(Paths.cache, aside)
      if (photos.exists) photos.delete()
    })
  }, REMOVAL_DELAY_MS)
}
