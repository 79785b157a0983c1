import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '#/ui/Image'
import { ImageZoom } from '#/ui/ImageZoom'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'

interface Props {
  photo: string
  /** Side of the square that it fits into. */
  size: number
  /** Whether the photo may soon be seen. It isn't loaded before. */
  isNear?: boolean
  isZoomed: boolean
  onZoom: (isZoomed: boolean) => void
}

/** A photo that two fingers zoom. Once zoomed, one finger moves it instead of turning the page. */
export function ZoomedPhoto({ photo, size, isNear = true, isZoomed, onZoom }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')

  return (
    <>
      <ImageZoom
        cropWidth={size}
        cropHeight={size}
        imageWidth={size}
        imageHeight={size}
        panToMove={isZoomed}
        onMove={({ scale }) => {
          if ((scale !== 1) !== isZoomed) onZoom(scale !== 1)
        }}
      >
        {isNear && (
          <Image
            source={{ uri: photo }}
            contentFit="contain"
            onLoad={() => setState('loaded')}
            onError={() => setState('failed')}
            style={styles.photo}
          />
        )}
      </ImageZoom>
      {state !== 'loaded' && (
        <View pointerEvents="none" style={styles.message}>
          {state === 'loading' ? <Loader /> : <Text>The photo could not be loaded</Text>}
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  photo: { flex: 1 },
  message: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
