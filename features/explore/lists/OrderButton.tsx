import { StyleSheet } from 'react-native'
import { logEvent } from '#/app/platform/analytics'
import { isWebLink } from '#/app/platform/links'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { Text } from '#/ui/Text'
import { InstacartCarrotIcon } from './InstacartCarrotIcon'
import { StickyButton } from './StickyButton'

interface Orderable {
  instacartListLink?: string
  isInstacartLinkActive?: boolean
}

export const canOrder = ({ instacartListLink = '', isInstacartLinkActive }: Orderable) =>
  isInstacartLinkActive === true && isWebLink(instacartListLink)

interface Props {
  list: Orderable
  /** Names the list in the event. */
  listName?: string
  /** Stands within a row of a list, not at the foot of the screen. */
  isInRow?: boolean
}

/** Opens a list at the delivery service, for those that have one there. */
export function OrderButton({ list, listName = '', isInRow = false }: Props) {
  const userId = useAppSelector(rootSelectors.getProfileId)
  if (!canOrder(list)) return null

  const logOrder = () =>
    logEvent('instcart_ta_list', { timestamp: new Date().toString(), TAlistName: listName, userId })

  return (
    <StickyButton
      link={list.instacartListLink}
      handleClick={logOrder}
      containerStyle={isInRow && styles.inRow}
      buttonStyle={isInRow ? styles.small : styles.wide}
    >
      <InstacartCarrotIcon size={(isInRow ? 20 : 24) * Fonts.fontScale} />
      <Text style={[styles.label, isInRow && styles.smallLabel]}>Order with Instacart</Text>
    </StickyButton>
  )
}

const styles = StyleSheet.create({
  inRow: { position: 'relative', alignItems: 'flex-start', paddingTop: 0, paddingBottom: 16 },
  small: { minHeight: 20 + 20 * Fonts.fontScale, paddingVertical: 4, paddingHorizontal: 16 },
  wide: { width: '100%' },
  label: { flexShrink: 1, color: Colors.white, fontWeight: Fonts.weight.semiBold },
  smallLabel: { fontSize: Fonts.size.medium },
})
