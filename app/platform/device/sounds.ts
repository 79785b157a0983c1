import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'

/** Plays sounds along with the user's music, and none on a phone that is set to silent. */
const BESIDE_MUSIC = { playsInSilentMode: false, interruptionMode: 'mixWithOthers' } as const

/** Loads a sound of the app. One that is asked for before it is loaded plays as soon as it can. */
export const loadSound = (file: number) => {
  setAudioModeAsync(BESIDE_MUSIC).catch(() => {})
  const player = createAudioPlayer(file)
  return {
    play: () => {
      player.seekTo(0).catch(() => {})
      player.play()
    },
    release: () => {
      // This takes it off the package's list, and leaves its memory taken.
      player.remove()
      player.release()
    },
  }
}
