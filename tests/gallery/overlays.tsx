import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { useCallback, useRef, useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { Fonts } from '#/app/theme'
import { BottomSheetModalComponent } from '#/ui/BottomSheetModalComponent'
import { Button } from '#/ui/Button'
import { FullScreenModal } from '#/ui/FullScreenModal'
import { HeaderForm } from '#/ui/HeaderForm'
import { ListItem } from '#/ui/ListItem'
import { NotificationModal } from '#/ui/NotificationModal'
import { Text } from '#/ui/Text'
import { useAuthModal } from '#/ui/useAuthModal'
import { useFavoritesModal } from '#/ui/useFavoritesModal'
import { Page } from './Page'

const Prompts = () => {
  const [type, setType] = useState('')
  const { isAuthModalVisible, handleOpenAuthModal, handleCloseAuthModal, handleSignUp } = useAuthModal()
  const { isVisible, openFavorites, handleSubmit, closeFavorites } = useFavoritesModal()
  return (
    <Page>
      {['allergens', 'favoritesSignUp', 'scanHistory'].map(kind => (
        <Button
          key={kind}
          onPress={() => {
            setType(kind)
            handleOpenAuthModal()
          }}
        >
          {kind}
        </Button>
      ))}
      <Button onPress={openFavorites}>favorites</Button>
      <NotificationModal
        isVisible={isAuthModalVisible}
        type={type}
        eventKey="gallery"
        handleSubmit={handleSignUp}
        handleClose={handleCloseAuthModal}
      />
      <NotificationModal
        isVisible={isVisible}
        type="favorites"
        eventKey="gallery"
        handleSubmit={handleSubmit}
        handleClose={closeFavorites}
      />
    </Page>
  )
}

const Sheets = () => {
  const titled = useRef<BottomSheetModal>(null)
  const plain = useRef<BottomSheetModal>(null)
  const hasty = useRef<BottomSheetModal>(null)
  const [hasLeft, setHasLeft] = useState(false)
  const [closings, setClosings] = useState(0)
  const [choices, setChoices] = useState(0)
  const [isGoingBack, setIsGoingBack] = useState(false)
  const goBack = useCallback(() => setIsGoingBack(true), [])
  const choose = () => {
    setChoices(count => count + 1)
    titled.current?.dismiss()
  }
  return (
    <Page>
      <Button onPress={() => titled.current?.present()}>Add to Lists</Button>
      <Button onPress={() => plain.current?.present()}>Photos sent</Button>
      <Button onPress={() => hasty.current?.present()}>Open and leave</Button>
      <Text>{`Closed ${closings} times, chosen ${choices} times`}</Text>
      <BottomSheetModalComponent
        bottomSheetModalRef={titled}
        snapPoints={[320 * Fonts.fontScale, 700]}
        title="Add to Lists"
        onGoBack={goBack}
        onModalDismiss={() => setClosings(closings + 1)}
      >
        <View style={styles.sheet}>
          <ListItem data={{ name: 'Weekly shopping' }} withoutImage onPress={choose} />
          <ListItem data={{ name: 'For the children' }} withoutImage />
          <TextInput aria-label="Note" placeholder="Note" />
          <Button onPress={() => titled.current?.dismiss()}>Done</Button>
          {isGoingBack && <Text>Back pressed</Text>}
        </View>
      </BottomSheetModalComponent>
      <BottomSheetModalComponent bottomSheetModalRef={plain} snapPoints={[400]}>
        <View style={styles.sheet}>
          <Text>Thank you!</Text>
        </View>
      </BottomSheetModalComponent>
      {hasLeft ? (
        <Text>Left</Text>
      ) : (
        <BottomSheetModalComponent bottomSheetModalRef={hasty} snapPoints={[400]}>
          <View ref={() => setHasLeft(true)} />
        </BottomSheetModalComponent>
      )}
    </Page>
  )
}

const FullScreen = () => {
  const [isVisible, setIsVisible] = useState(false)
  return (
    <Page>
      <Button onPress={() => setIsVisible(true)}>Open poll</Button>
      <FullScreenModal isVisible={isVisible}>
        <View style={styles.fullScreen}>
          <HeaderForm isCrossCloseIcon title="Weekly poll" onCancel={() => setIsVisible(false)} />
        </View>
      </FullScreenModal>
    </Page>
  )
}

const styles = StyleSheet.create({
  sheet: { flex: 1, padding: 24 },
  fullScreen: { flex: 1, backgroundColor: 'white' },
})

export const overlays = { Prompts, Sheets, 'Full screen': FullScreen }
