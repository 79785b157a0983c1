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

const drawCode = async (kind: keyof typeof kinds, text: string, height: number) => {
  const look = { height, includetext: true, padding: 8, backgroundcolor: 'FFFFFF' }
  const picture = await toBuffer({ ...kinds[kind], ...look, text })
  return `data:image/png;base64,${picture.toString('base64')}`
}

interface Device {
  isMissing?: boolean
  /** The user says no whenever the app asks, until `allow()`. */
  isRefused?: boolean
  /** The browser does not even ask, until `allow()`. */
  isBlocked?: boolean
  /** How long the camera takes to start. */
  startMs?: number
  /** How often it fails to start, before it does. */
  failures?: number
}

/** Runs in the page: its camera sees a canvas with whatever the test shows. */
const installCamera = ({ isMissing, startMs, failures = 0 }: Device) => {
  const table = document.createElement('canvas')
  table.width = 720
  table.height = 1280
  const camera: typeof testCamera = { tracks: [] }
  let starts = 0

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
    starts += 1
    if (starts <= failures) throw new DOMException('In use by another app', 'NotReadableError')
    const stream = table.captureStream()
    camera.tracks.push(...stream.getTracks())
    return stream
  }
  const enumerateDevices = async () => (isMissing ? [] : [{ kind: 'videoinput' }])
  Object.assign(navigator.mediaDevices, { getUserMedia, enumerateDevices })
  // As in Safari.
  Object.assign(globalThis, { requestIdleCallback: undefined })
  globalThis.testCamera = camera
}

declare global {
  var testCamera: { seen?: OffscreenCanvas; tracks: MediaStreamTrack[] }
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

    /**
     * Holds a code before the camera, until another one or `hide()`. It can be turned, have another above it, or lie so
     * many pixels below the middle.
     */
    show: async (
      kind: keyof typeof kinds,
      text: string,
      { degrees = 0, above, below = 0 }: { degrees?: number; above?: string; below?: number } = {},
    ) => {
      // Two fit into the frame at once.
      const height = above ? 9 : 18
      const codes = [await drawCode(kind, text, height)]
      if (above) codes.push(await drawCode('ean-13', above, height))
      await page.evaluate(
        async ({ codes, degrees, below }) => {
          const seen = new OffscreenCanvas(720, 1280)
          const context = seen.getContext('2d')
          context?.translate(seen.width / 2, seen.height / 2 + below)
          context?.rotate((degrees * Math.PI) / 180)
          for (const [place, code] of codes.entries()) {
            const picture = await createImageBitmap(await (await fetch(code)).blob())
            context?.drawImage(picture, -picture.width / 2, -picture.height * (place + 0.5))
          }
          globalThis.testCamera.seen = seen
        },
        { codes, degrees, below },
      )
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
