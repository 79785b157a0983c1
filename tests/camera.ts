import type { Page } from '@playwright/test'
import { toBuffer } from 'bwip-js/node'

/** Each is drawn as wide as somebody would hold it into the frame of the scanner. */
const kinds = {
  'ean-13': { bcid: 'ean13', scale: 3 },
  'ean-8': { bcid: 'ean8', scale: 3 },
  'upc-a': { bcid: 'upca', scale: 3 },
  'upc-e': { bcid: 'upce', scale: 3 },
  'code-128': { bcid: 'code128', scale: 2 },
}

interface Device {
  isMissing?: boolean
  /** The user says no whenever the app asks, until `allow()`. */
  isRefused?: boolean
  /** The browser does not even ask, until `allow()`. */
  isBlocked?: boolean
  /** How long the camera takes to start. */
  startMs?: number
}

/** Runs in the page: its camera sees a canvas with whatever the test shows. */
const installCamera = ({ isMissing, startMs }: Device) => {
  const table = document.createElement('canvas')
  table.width = 720
  table.height = 1280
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
  setInterval(draw, 100)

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
export const giveCamera = async (page: Page, { isRefused, isBlocked, ...device }: Device = {}) => {
  const allow = () => page.context().grantPermissions(['camera'])
  // Chromium blocks everything that a list of permissions leaves out.
  if (isBlocked) await page.context().grantPermissions([])
  else if (!isRefused) await allow()
  await page.addInitScript(installCamera, device)

  return {
    allow,

    /** Holds a code before the camera, until another one or `hide()`. */
    show: async (kind: keyof typeof kinds, text: string) => {
      const code = await toBuffer({
        ...kinds[kind],
        text,
        height: 18,
        includetext: true,
        padding: 8,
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
