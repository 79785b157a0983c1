import { type RouteProp, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { TorchMode } from '#/app/platform/Camera'
import { Colors, Metrics } from '#/app/theme'
import type { SubmissionRoutes } from '#/features/scan/routes'
import { LightningIcon } from '#/features/scan/scanner/LightningIcon'
import { BaseStyle } from '#/ui/BaseStyle'
import { CustomHeader } from '#/ui/CustomHeader'
import { Image } from '#/ui/Image'
import { InternetConnectionModal } from '#/ui/InternetConnectionModal'
import { RoundButton } from '#/ui/RoundButton'
import { PhotoCamera } from './PhotoCamera'
import { SelectCategories } from './SelectCategories'
import { StepButtons } from './StepButtons'
import { useIsCameraOn } from './useIsCameraOn'
import { usePhotoSteps } from './usePhotoSteps'

interface Props {
  route: RouteProp<SubmissionRoutes, 'SubmitPhoto'>
}

/** Leads through the two photos of a product, and its category. */
export function SubmitPhotoScreen({ route: { params } }: Props) {
  const navigation = useNavigation()
  const steps = usePhotoSteps()
  const { step, shows, title, photo } = steps
  const isCameraOn = useIsCameraOn()
  const [torch, setTorch] = useState<TorchMode>('off')

  return (
    <BaseStyle safeEdges={['bottom']} shouldShowNoConnectionModal={false} style={styles.screen}>
      <CustomHeader title={title} onPressBack={step > 0 ? steps.goBack : navigation.goBack}>
        {shows !== 'categories' && (
          <RoundButton
            aria-label="Toggle Torch"
            onPress={() => setTorch(torch === 'on' ? 'off' : 'on')}
            style={styles.torch}
          >
            <LightningIcon fill={torch === 'on' ? Colors.promocodeText : Colors.textTertiary} />
          </RoundButton>
        )}
      </CustomHeader>
      <View style={styles.body}>
        {shows === 'categories' ? (
          <SelectCategories onSelect={steps.setCategory} />
        ) : (
          <View style={styles.square}>
            {shows === 'camera' ? (
              <PhotoCamera ref={steps.camera} isOn={isCameraOn} torch={torch} />
            ) : (
              <Image
                source={{ uri: photo }}
                accessibilityLabel={title}
                resizeMode="contain"
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        )}
        <StepButtons params={params} steps={steps} />
        <InternetConnectionModal customWrapperStyles={styles.banner} />
      </View>
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  torch: { borderWidth: 1, borderColor: Colors.primaryBorder },
  body: { flex: 1 },
  // In a low window it gives way to the buttons.
  square: { height: Metrics.screenWidth, flexShrink: 1 },
  banner: { position: 'absolute', top: 0, left: 0, right: 0 },
})
