import { Asset } from 'expo-asset'

export const loadSound = (file: number) => {
  const sound = new Audio(Asset.fromModule(file).uri)
  return {
    play: () => {
      sound.currentTime = 0
      // Browsers stay silent until the page was touched.
      sound.play().catch(() => {})
    },
    release: () => sound.pause(),
  }
}
