import { StyleSheet, View } from 'react-native'
import { Colors } from '#/app/theme'
import { Image } from '#/ui/Image'

/** Shown in place of a missing photo. */
export const NoPhoto = () => (
  <View style={styles.area}>
    <View style={styles.disc}>
      <Image
        source={require('#/app/Images/product-placeholder.png')}
        contentFit="contain"
        style={styles.picture}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  area: { width: '100%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 262,
    height: 262,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 131,
    backgroundColor: Colors.baseLight,
  },
  picture: { width: 200, height: 200 },
})
