import type { Page } from '@playwright/test'
import { toBuffer } from 'bwip-js/node'

const kinds = {
  'ean-13': 'ean13',
  'ean-8': 'ean8',
  'upc-a': 'upca',
  'upc-e': 'upce',
  'code-128': 'code128',
}

interface Device {
  isMissing?: boolean
  /** The user has not allowed the camera, until `allow()`. */
  isRefused?: boolean
  /** How long the camera takes to start. */
  startMs?: number
}

/** Runs in the page: its camera sees a canvas with whatever the test shows. */
const installCamera = ({ isMissing, startMs }: Device) => {
  const table = document.createElement('canvas')
  table.width = 1080
  table.height = 1440
  const camera = { seen: undefined as ImageBitmap | undefined, tracks: [] as MediaStreamTrack[] }

  const draw = () => {
    const context = table.getContext('2d')
    if (!context) return
    context.fillStyle = '#a89880'
    context.fillRect(0, 0, table.width, table.height)
    const { seen } = camera
    if (seen) context.drawImage(seen, (table.width - seen.width) / 2, (table.height - seen.height) / 2)
  }
  // A canvas sends a picture only when something is drawn.
  setInterval(draw, 50)

  const getUserMedia = async () => {
    if (isMissing) throw new DOMException('Requested device not found', 'NotFoundError')
    const { state } = await navigator.permissions.query({ name: 'camera' })
    if (state !== 'granted') throw new DOMException('Permission denied', 'NotAllowedError')
    await new Promise(resolve => setTimeout(resolve, startMs))
    const stream = table.captureStream()
    camera.tracks.push(...stream.getTracks())
    return stream
  }
  const enumerateDevices = async () => (isMissing ? [] : [{ kind: 'videoinput' }])
  Object.assign(navigator.mediaDevices, { getUserMedia, enumerateDevices })
  globalThis.testCamera = camera
}

declare global {
  var testCamera: { seen?: ImageBitmap; tracks: MediaStreamTrack[] }
}

/** Gives the page a camera. To be called before the page is opened. */
export const giveCamera = async (page: Page, device: Device = {}) => {
  const allow = () => page.context().grantPermissions(['camera'])
  if (!device.isRefused) await allow()
  await page.addInitScript(installCamera, device)

  return {
    allow,

    /** Holds a code before the camera, until another one or `hide()`. */
    show: async (kind: keyof typeof kinds, text: string) => {
      const code = await toBuffer({
        bcid: kinds[kind],
        text,
        scale: 4,
        includetext: true,
        padding: 12,
        backgroundcolor: 'FFFFFF',
      })
      await page.evaluate(async picture => {
        const bytes = await fetch(`data:image/png;base64,${picture}`)
        globalThis.testCamera.seen = await createImageBitmap(await bytes.blob())
      }, code.toString('base64'))
    },

    hide: () =>
      page.evaluate(() => {
        globalThis.testCamera.seen = undefined
      }),

    /** Whether any part of the app has the camera on. */
    isOn: () =>
      page.evaluate(() => globalThis.testCamera.tracks.some(({ readyState }) => readyState === 'live')),
  }
}
