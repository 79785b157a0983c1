import { ScrollView, StyleSheet, View } from 'react-native'
import { BOTTOM_BAR_SHADOW_HEIGHT, WINDOW_WIDTH } from '#/app/constants'
import { AppSafeArea } from '#/ui/AppSafeArea'
import { BaseStyle } from '#/ui/BaseStyle'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'

const aboutTovin =
  'Tovin reads the small print on food so that you don’t have to. What began as a habit of turning every package around in the aisle grew into years of studying what ingredients are, where they come from and why they are added. Today Tovin reviews thousands of products, one ingredients list at a time, and says plainly what belongs in a kitchen and what does not. Clear and honest food labels are at the heart of this app: everybody should know what they eat before they buy it.'

const aboutTheMakers =
  'Tovin did not build this app alone. Developers, designers, nutrition enthusiasts and many careful hands who photograph packages and check ingredients lists have all had a part in it, and so have the shoppers who send in the products that are still missing. One aim unites us: to make it easy for everybody to choose well, every day, with every item in the basket.'

export function MeetTovinScreen() {
  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      <AppSafeArea safeEdges={['left', 'right']} style={styles.page}>
        <ScrollView>
          <View style={styles.cover}>
            <Image
              source={require('#/app/Images/front-cover-light-small.png')}
              contentFit="contain"
              style={styles.picture}
            />
          </View>
          <View style={styles.story}>
            <Text style={styles.paragraph}>{aboutTovin}</Text>
            <Text style={styles.paragraph}>{aboutTheMakers}</Text>
          </View>
        </ScrollView>
      </AppSafeArea>
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  page: { flex: 1 },
  cover: { width: WINDOW_WIDTH, height: Math.ceil((WINDOW_WIDTH * 562) / 750) },
  picture: { width: '100%', height: '100%' },
  story: { gap: 16, paddingTop: 24, paddingHorizontal: 24, paddingBottom: BOTTOM_BAR_SHADOW_HEIGHT },
  paragraph: { lineHeight: 24 },
})
