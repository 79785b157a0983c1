import type { VideoLink } from './videoLinks'

interface Props {
  videos: VideoLink[]
  /** Before a video opens. */
  onOpen?: (video: VideoLink) => void
}

/** Videos with their pictures. A press opens one outside the app. */
export function VideoRows(_props: Props) {
  return null
}
