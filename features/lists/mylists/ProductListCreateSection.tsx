import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { CloseIcon } from '#/ui/icons'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

/** Invites somebody who has no list of their own to make one. */
export const ProductListCreateSection = ({
  bottomSheetModalRef,
}: {
  bottomSheetModalRef: RefObject<BottomSheetModal | null>
}) => (
  <View style={styles.box}>
    <Text role="heading" style={styles.heading}>
      Create Your First Custom List!
    </Text>
    <Text style={styles.text}>
      Organize your favorite products your way. Start a custom list for your next grocery trip or meal plan.
    </Text>
    <Touchable onPress={() => bottomSheetModalRef.current?.present()} style={styles.button}>
      <CloseIcon size={28} rotate={45} fill={Colors.white} />
      <Text style={styles.label}>Create new list</Text>
    </Touchable>
  </View>
)

const styles = StyleSheet.create({
  box: {
    marginTop: 24,
    padding: 16,
    gap: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.primaryBorder,
  },
  heading: { fontWeight: Fonts.weight.bold },
  text: { fontSize: Fonts.size.medium, lineHeight: 20, color: Colors.textSecondary },
  button: {
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 30,
    backgroundColor: Colors.accent,
  },
  label: { flexShrink: 1, textAlign: 'center', color: Colors.white, fontWeight: Fonts.weight.semiBold },
})
