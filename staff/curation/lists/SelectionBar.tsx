import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { ReloadIcon } from '#/staff/kit/icons'
import { Loader } from '#/ui/Loader'
import { getDefaultShadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { useDeliveryLinks } from './useDeliveryLinks'

interface Props {
  /** The ids of the chosen lists. */
  chosen: string[]
  /** Called once the request is done or has failed, to end the selection. */
  onEnd: () => void
}

/** Stands under the lists while curators select some whose delivery links are to be renewed. */
export function SelectionBar({ chosen, onEnd }: Props) {
  const { bottom } = useSafeAreaInsets()
  const { isBusy, renew } = useDeliveryLinks(onEnd)

  return (
    <View style={[styles.bar, { height: 70 + bottom, paddingBottom: bottom }]}>
      {isBusy ? (
        <Loader />
      ) : (
        <>
          <Text>{chosen.length} selected</Text>
          <Touchable hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={() => renew(chosen)} style={styles.action}>
            <ReloadIcon />
            <Text style={styles.text}>Regenerate Instacart links</Text>
          </Touchable>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 24,
    backgroundColor: Colors.white,
    ...getDefaultShadow(false),
  },
  action: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontWeight: Fonts.weight.semiBold },
})
