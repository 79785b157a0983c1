import { useState } from 'react'
import { View } from 'react-native'
import { IMAGE_DOMAIN } from '#/app/constants'
import { getProfileActions, INITIAL_STATE } from '#/app/session/profile'
import { TovinStatusReview } from '#/app/statuses'
import { useAppDispatch } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { BackdropGradientEnum } from '#/app/theme/Colors'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { BackdropGradientWrapper } from '#/ui/BackdropGradientWrapper'
import { BaseStyle } from '#/ui/BaseStyle'
import { Button } from '#/ui/Button'
import { Image } from '#/ui/Image'
import { Loader } from '#/ui/Loader'
import { getDefaultShadow, shadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Title } from '#/ui/Title'
import { Toast } from '#/ui/Toast'
import { Touchable } from '#/ui/Touchable'
import { Page } from './Page'

const Texts = () => (
  <Page>
    <Title>Know what you eat</Title>
    <Text>
      Oat Crunch Granola is made of whole grain oats, honey and{' '}
      <Text style={{ fontWeight: Fonts.weight.bold }}>almonds</Text>.
    </Text>
    <Text numberOfLines={1}>
      One line that ends early, because there is no room for all of its many words
    </Text>
    <Text style={{ color: Colors.textSecondary, fontSize: Fonts.size.small }}>Small print</Text>
  </Page>
)

const Buttons = () => (
  <Page>
    <Button>See products</Button>
    <Button status={TovinStatusReview.almostApproved}>Almost approved</Button>
    <Button status={TovinStatusReview.notDudovAdizivad}>Not approved</Button>
    <Button status={TovinStatusReview.underReview}>Under review</Button>
    <Button outline textStyle={{ color: Colors.textButtonColor }}>
      Continue as guest
    </Button>
    <Button link>Not now, thanks!</Button>
    <Button disabled>Save</Button>
    <Button loading>Save</Button>
    <Button image={require('#/app/Images/close.png')}>Clear filters</Button>
  </Page>
)

const SmallButtons = () => {
  const [pressed, setPressed] = useState('')
  return (
    <Page>
      <View style={{ flexDirection: 'row', gap: 4 }}>
        {['Remove', 'Add'].map(name => (
          <Touchable key={name} hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={() => setPressed(name)}>
            <Text>{name}</Text>
          </Touchable>
        ))}
      </View>
      <Text>{`Pressed: ${pressed}`}</Text>
    </Page>
  )
}

const Pictures = () => {
  const dispatch = useAppDispatch()
  const [revision, setRevision] = useState(0)
  return (
    <Page>
      <Image
        key={revision}
        accessibilityLabel="Granola"
        source={{ uri: `${IMAGE_DOMAIN.PROD}/images/products/100001.png` }}
        contentFit="contain"
        style={{ width: 160, height: 160 }}
      />
      <Image source={require('#/app/Images/product-placeholder.png')} style={{ width: 80, height: 80 }} />
      <Button onPress={() => dispatch(getProfileActions.success({ ...INITIAL_STATE, isDataEntry: true }))}>
        Work here
      </Button>
      <Button onPress={() => setRevision(revision + 1)}>Draw anew</Button>
    </Page>
  )
}

const Frame = () => (
  <BaseStyle safeEdges={['top']}>
    <Title>My profile</Title>
    <Text>The screen frame keeps its distance from the edges.</Text>
    <Loader />
    <Button onPress={() => Toast('Copied to clipboard')}>Show a toast</Button>
  </BaseStyle>
)

const Backdrops = () => (
  <Page style={{ paddingHorizontal: 0 }}>
    {Object.values(BackdropGradientEnum).map(name => (
      <BackdropGradientWrapper key={name} backdropGradient={name}>
        <Title>{name}</Title>
      </BackdropGradientWrapper>
    ))}
    {Object.values(TovinStatusReview).map(status => (
      <BackdropGradientWrapper key={status} approvalStatus={status} type="primary" backdropGradient="pink">
        <Title>{status}</Title>
      </BackdropGradientWrapper>
    ))}
  </Page>
)

const shadows = {
  'Bar at the top': getDefaultShadow(),
  'Bar at the bottom': getDefaultShadow(false),
  Card: shadow.container,
  'Dragged row': shadow.drug,
}

const Shadows = () => (
  <Page>
    {Object.entries(shadows).map(([name, style]) => (
      <View key={name} style={[{ padding: 24, borderRadius: 8, backgroundColor: Colors.white }, style]}>
        <Text>{name}</Text>
      </View>
    ))}
  </Page>
)

export const basics = { Texts, Buttons, 'Small buttons': SmallButtons, Pictures, Frame, Backdrops, Shadows }
