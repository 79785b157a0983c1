import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'

const healthNotice =
  'Talk to your doctor or another qualified health professional before you change your diet. The information in the app is not meant to diagnose, treat, cure or prevent any disease or condition, and it is not medical advice. We accept no responsibility for how it is used and give no guarantee for it.'

const texts = {
  default: `*DudovAdizivad is independent. We are not affiliated with, endorsed by or otherwise connected to any outside product, brand or company that the app names, unless we say so where we name it. All names and trademarks of others belong to their respective owners. We use them only so that you can tell which product we are talking about. ${healthNotice}`,
  savorine: '*Tovin is one of the owners of Savorine.',
  affiliate: `*Tovin reviews products independently. If you buy a product through the link on this page, he may earn a commission.\n\nAll names and trademarks of others belong to their respective owners. We use them only so that you can tell which product we are talking about. ${healthNotice}`,
}

interface Props {
  isAmazonSellable?: boolean
  isSellable?: boolean
}

/** How the maker of the app stands to the product, and what the page is no substitute for. */
export function Disclaimer({ isAmazonSellable, isSellable }: Props) {
  const kind = isSellable ? 'savorine' : isAmazonSellable ? 'affiliate' : 'default'
  return (
    <View style={styles.block}>
      <View style={styles.line} />
      <Text style={styles.heading}>Disclaimer:</Text>
      <Text style={styles.text}>{texts[kind]}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { paddingTop: 16, paddingHorizontal: 24, paddingBottom: 30 },
  line: { height: 1, marginVertical: 24, opacity: 0.36, backgroundColor: Colors.underReview },
  heading: { marginBottom: 10, fontWeight: Fonts.weight.normal },
  text: {
    color: Colors.gray,
    fontSize: Fonts.size.small,
    lineHeight: 18,
    fontStyle: 'italic',
    fontWeight: Fonts.weight.light,
  },
})
