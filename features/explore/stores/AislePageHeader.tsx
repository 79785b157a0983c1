import { StyleSheet, View } from 'react-native'
import { Fonts } from '#/app/theme'
import { Image } from '#/ui/Image'
import { Title } from '#/ui/Title'
import { Touchable } from '#/ui/Touchable'

interface Props {
  title: string
  onBack: () => void
}

/** Leads from an aisle or a department back to all aisles. */
export const AislePageHeader = ({ title, onBack }: Props) => (
  <View style={styles.row}>
    <Touchable aria-label="Back to all aisles" onPress={onBack} style={styles.back}>
      <Image source={require('#/app/Images/arrow-back.png')} style={styles.arrow} />
    </Touchable>
    <Title role="heading" style={styles.title}>
      {title}
    </Title>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 16, paddingHorizontal: 18 },
  back: { width: 35, height: 35, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 24, height: 24 },
  title: {
    flex: 1,
    fontSize: Fonts.size.h5,
    fontWeight: Fonts.weight.semiBold,
    textTransform: 'capitalize',
  },
})
