import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated'
import { Colors } from '#/app/theme'
import { MenuIcon } from '#/features/lists/icons'
import { AllIcon } from '#/staff/dataentry/requests/puzzles'
import { Doubt, Exception } from '#/staff/kit/icons'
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
  const submit = { onSubmit: say('Submitted') }
  const skip = { onMiddleLinkAction: say('Skipped') }
  const headers: ComponentProps<typeof HeaderForm>[] = [
    { title: 'Edit Product', rightActionName: 'Save', ...skip, ...submit },
    {
      title: 'Review Product',
      middleActionName: 'Doubt',
      middleActionIcon: <Doubt />,
      afterTitleActionIcon: <Exception />,
      afterTitleActionName: 'Exclude',
      onAfterTitleAction: say('Excluded'),
      rightActionName: 'Save',
      ...skip,
      ...submit,
    },
    {
      title: 'Customers Photos',
      isBackIcon: true,
      middleActionName: 'Show skipped photos',
      middleActionIcon: <AllIcon />,
      rightActionName: 'Select',
      ...skip,
      ...submit,
    },
    {
      title: 'TA Shopping Lists',
      isBackIcon: true,
      afterTitleActionName: 'Cancel',
      onAfterTitleAction: say('Cancelled'),
      rightActionIcon: <MenuIcon width={20} height={20} />,
      ...submit,
    },
    { title: 'Onboarding Questions', isBackIcon: true, rightActionName: 'Add', ...submit },
    { title: 'Related Ingredients', rightActionName: 'Add', ...submit },
    { title: 'Edit Promotion', disabled: true, ...submit },
    { title: 'New Weekly Poll', isCrossCloseIcon: true },
    { title: 'Review', isBackIcon: true, isLoading: true, ...skip, ...submit },
  ]
  return (
    <Page style={{ paddingHorizontal: 0, backgroundColor: Colors.baseLight }}>
      {headers.map(header => (
        <HeaderForm key={header.title} isSafeArea={false} onCancel={say('Left')} {...header} />
      ))}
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
