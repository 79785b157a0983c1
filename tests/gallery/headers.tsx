import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Colors } from '#/app/theme'
import { CustomHeader } from '#/ui/CustomHeader'
import { GoBackButton } from '#/ui/GoBackButton'
import { GradientHeader } from '#/ui/GradientHeader'
import { HeaderForm } from '#/ui/HeaderForm'
import { History } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Page, Sample } from './Page'

const CollapsingHeader = () => {
  const scrollOffset = useSharedValue(0)
  const onScroll = useAnimatedScrollHandler(event => scrollOffset.set(event.contentOffset.y))
  return (
    <View testID="screen" style={styles.screen}>
      <GradientHeader withoutBackButton scrollOffset={scrollOffset}>
        <History width={40} height={40} />
      </GradientHeader>
      <Animated.ScrollView testID="content" onScroll={onScroll} scrollEventThrottle={16}>
        <View style={styles.longContent}>
          <Text>Scroll up</Text>
        </View>
      </Animated.ScrollView>
    </View>
  )
}

const TitledHeader = () => {
  const [isClosed, setIsClosed] = useState(false)
  return (
    <View style={styles.screen}>
      <GradientHeader title="Edit profile" isClosable onClose={() => setIsClosed(true)} />
      <View style={styles.belowHeader}>{isClosed && <Text>Closed</Text>}</View>
    </View>
  )
}

const RowHeaders = () => (
  <Page style={{ paddingTop: 0, paddingHorizontal: 0 }}>
    <CustomHeader title="Whole grain breakfast cereals and granola" />
    <CustomHeader title="My Lists">
      <History width={40} height={40} />
    </CustomHeader>
    <CustomHeader title="Terms and Conditions" gestureEnabled={false} />
    <CustomHeader title="Spotlight" gradientBackground={{ gradientColors: Colors.gradientBlueLight }} />
    <Sample name="On its own">
      <GoBackButton rotate={270} onClick={() => {}} />
    </Sample>
  </Page>
)

const FormHeaders = () => {
  const [message, setMessage] = useState('')
  const say = (text: string) => () => setMessage(text)
  return (
    <Page style={{ paddingHorizontal: 0, backgroundColor: Colors.baseLight }}>
      <HeaderForm isSafeArea={false} title="Edit List" rightActionName="Update" onSubmit={say('Updated')} />
      <HeaderForm
        isSafeArea={false}
        title="Related Ingredients"
        rightActionName="Add"
        onSubmit={say('Added')}
      />
      <HeaderForm isSafeArea={false} title="Edit Promotion" disabled onSubmit={say('Submitted')} />
      <HeaderForm
        isSafeArea={false}
        title="Weekly Polls"
        isBackIcon
        rightActionName="Add"
        onSubmit={say('Added')}
      />
      <HeaderForm isSafeArea={false} title="New Weekly Poll" isCrossCloseIcon />
      <HeaderForm
        isSafeArea={false}
        title="Review"
        isBackIcon
        isLoading
        onMiddleLinkAction={say('Skipped')}
        onSubmit={say('Submitted')}
      />
      <Text>{message}</Text>
    </Page>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  longContent: { height: 2000, paddingTop: 140, paddingHorizontal: 24 },
  belowHeader: { paddingTop: 140, paddingHorizontal: 24 },
})

export const headers = {
  'Collapsing header': CollapsingHeader,
  'Titled header': TitledHeader,
  'Row headers': RowHeaders,
  'Form headers': FormHeaders,
}
