import { Asset } from 'expo-asset'

/** A verdict that is heard later than this belongs to nothing on the screen. */
const LATEST_MS = 1000

/** Without a press, Safari plays no audio element, but it lets a context speak while the camera is on. */
let context: AudioContext | undefined

const load = async (file: number) => {
  context ??= new AudioContext()
  const answer = await fetch(Asset.fromModule(file).uri)
  return { context, buffer: await context.decodeAudioData(await answer.arrayBuffer()) }
}

export const loadSound = (file: number) => {
  const loading = load(file)
  // Without the sound, the verdict is still on the screen.
  loading.catch(() => {})
  let source: AudioBufferSourceNode | undefined
  let isReleased = false

  const start = async () => {
    const askedAt = performance.now()
    const { context, buffer } = await loading
    // Browsers that stay silent until the page is touched answer only then.
    await context.resume()
    if (isReleased || performance.now() - askedAt > LATEST_MS) return
    source?.stop()
    source = new AudioBufferSourceNode(context, { buffer })
    source.connect(context.destination)
    source.start()
  }

  return {
    play: () => {
      start().catch(() => {})
    },
    release: () => {
      isReleased = true
      source?.stop()
    },
  }
}
