import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { loadDecoder, readBarcode } from './barcodeReader'
import type { BarcodeFormat, CameraProps, Photo } from './Camera'
import type { Size } from './isInFrame'
import { drawMiddle, pixelsOfMiddle } from './videoPicture'

export type { BarcodeFormat, CameraHandle, CameraProps, Photo, TorchMode } from './Camera'

const READ_INTERVAL_MS = 250
const LOOK_INTERVAL_MS = 80
const RETRY_MS = 3000

/** Codes are looked for in the middle of the view: as wide as it is, and this much as high. */
const READ_RATIO = 2 / 3

/** A photo has to fill 900 pixels after its edges are cut off. */
const SCANNER_PICTURE = { width: { ideal: 1920 }, height: { ideal: 1080 } }
const PHOTO_PICTURE = { width: { ideal: 2560 }, height: { ideal: 1440 } }

const onVisibilityChange = (listener: () => void) => {
  document.addEventListener('visibilitychange', listener)
  return () => document.removeEventListener('visibilitychange', listener)
}

/** Shows the back camera until told to stop, which may be before it has started. */
const showCamera = async (video: HTMLVideoElement, size: MediaTrackConstraints, signal: AbortSignal) => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment', ...size } })
  const stop = () => {
    for (const track of stream.getTracks()) track.stop()
    if (video.srcObject === stream) video.srcObject = null
  }
  try {
    signal.throwIfAborted()
    signal.addEventListener('abort', stop)
    video.srcObject = stream
    await video.play()
    const [track] = stream.getVideoTracks()
    if (!track) throw new Error('The camera gives no picture')
    return track
  } catch (error) {
    stop()
    throw error
  }
}

/** Reads the code in the middle of what the view shows. */
const readMiddle = async (video: HTMLVideoElement, zoom: number, frame?: Size, preferredCode?: string) => {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video
  const shownScale = zoom * Math.max(clientWidth / videoWidth, clientHeight / videoHeight)
  const width = Math.min(clientWidth, clientHeight) / shownScale
  const picture = await pixelsOfMiddle(video, width, width * READ_RATIO)
  const frameInPicture = frame && { width: frame.width / shownScale, height: frame.height / shownScale }
  return readBarcode(picture, frameInPicture, preferredCode)
}

const takePhoto = async (video: HTMLVideoElement, zoom: number): Promise<Photo> => {
  const { canvas } = drawMiddle(video, video.videoWidth / zoom, video.videoHeight / zoom)
  const photo = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', 1))
  if (!photo) throw new Error('The camera gave no photo')
  return { uri: URL.createObjectURL(photo), width: canvas.width, height: canvas.height }
}

/** The picture of the back camera. It runs as long as it is mounted and the page is in view. */
export function Camera({ ref, torch, zoom, frame, preferredCode, onRead, onError, style }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const starting = useRef<Promise<unknown>>(undefined)
  const [track, setTrack] = useState<MediaStreamTrack>()
  const isPageVisible = useSyncExternalStore(onVisibilityChange, () => !document.hidden)
  const isScanner = onRead !== undefined

  useImperativeHandle(ref, () => ({
    capture: async () => {
      await starting.current
      if (!video.current) throw new Error('The camera was removed')
      return takePhoto(video.current, zoom)
    },
  }))

  const fail = useEffectEvent((error: Error) => onError?.(error))
  const tell = useEffectEvent((code: string, format: BarcodeFormat) => onRead?.(code, format))
  const look = useEffectEvent(() => video.current && readMiddle(video.current, zoom, frame, preferredCode))

  useEffect(() => {
    const place = video.current
    if (!place || !isPageVisible) return
    const removal = new AbortController()
    let retry: ReturnType<typeof setTimeout>
    const start = () => {
      // The last picture of a camera that was taken away must not pass for what lies before it now.
      setTrack(undefined)
      place.srcObject = null
      starting.current = showCamera(place, isScanner ? SCANNER_PICTURE : PHOTO_PICTURE, removal.signal).then(
        running => {
          // The system may take the camera away, for a call or another app.
          running.onended = start
          setTrack(running)
        },
      )
      starting.current.catch(error => {
        if (removal.signal.aborted) return
        fail(error)
        retry = setTimeout(start, RETRY_MS)
      })
    }
    start()
    return () => {
      removal.abort()
      clearTimeout(retry)
      setTrack(undefined)
    }
  }, [isPageVisible, isScanner])

  useEffect(() => {
    const isLit = track?.getSettings().torch ?? false
    if (isLit === (torch === 'on')) return
    const light = { torch: !isLit } as MediaTrackConstraintSet
    // Not every camera has a light.
    track?.applyConstraints({ advanced: [light] }).catch(() => {})
  }, [track, torch])

  // The decoder loads while the camera starts. If that fails, the first look reports it.
  useEffect(() => {
    if (isScanner) loadDecoder().catch(() => {})
  }, [isScanner])

  useEffect(() => {
    if (!track || !isScanner) return
    let timer: ReturnType<typeof setTimeout>
    let isOver = false
    const lookAgain = async () => {
      let pause = RETRY_MS
      try {
        await loadDecoder()
        const begin = performance.now()
        const read = await look()
        if (isOver) return
        if (read) tell(read.code, read.format)
        // A slow device needs the time between two looks for everything else.
        const rest = Math.max(LOOK_INTERVAL_MS, 3 * (performance.now() - begin))
        pause = read ? READ_INTERVAL_MS : Math.min(rest, READ_INTERVAL_MS)
      } catch (error) {
        if (!isOver) fail(error as Error)
      }
      if (!isOver) timer = setTimeout(lookAgain, pause)
    }
    lookAgain()
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [track, isScanner])

  return (
    <View style={[styles.view, style]}>
      <video ref={video} muted playsInline style={{ ...picture, transform: `scale(${zoom})` }} />
    </View>
  )
}

const picture: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
})
