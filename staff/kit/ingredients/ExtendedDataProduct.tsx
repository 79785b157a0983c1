import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colors, Fonts } from '#/app/theme'
import { HIT_SLOP_ALL_DIRECTIONS } from '#/app/theme/hitSlop'
import { FormIsOpen } from '#/staff/kit/editor/formIsOpen'
import { ReloadIcon } from '#/staff/kit/icons'
import { Image } from '#/ui/Image'
import { makeIcon } from '#/ui/icons/makeIcon'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'
import { OfferDialog } from './OfferDialog'
import type { OutsideData } from './outsideData'
import { type OutsideChanges, useExtendedProductData } from './useExtendedProductData'

interface Props {
  upc?: string
  /** Gets the data that was ticked. */
  onSubmit: (changes: OutsideChanges) => void
  /** Fixed in the corner of the screen, or placed like any other view. */
  position: 'fixed' | 'default'
}

/** What other databases know of the barcode, to take over piece by piece. */
export const ExtendedDataProduct = (props: Props) =>
  // Each barcode gets a new component, so a late answer for the previous one is dropped.
  props.upc ? <ExtendedData key={props.upc} {...props} upc={props.upc} /> : null

function ExtendedData({ position, upc, onSubmit }: Props & { upc: string }) {
  const isShown = useContext(FormIsOpen)
  const outside = useExtendedProductData({ upc, onSubmit, isShown })
  const { data, chosen, isVisible, isSubmitting } = outside
  const isNothingChosen = Object.keys(chosen).length === 0

  return (
    <>
      {isShown && !isVisible && <Control {...outside} isFixed={position === 'fixed'} />}
      <OfferDialog
        isVisible={isVisible}
        title="External Data"
        take={{
          text: 'Take external data',
          disabled: isNothingChosen || isSubmitting,
          onPress: outside.submit,
        }}
        onClose={outside.close}
      >
        {data?.largeImage && (
          <Touchable
            role="checkbox"
            aria-label="Photo"
            aria-checked={Boolean(chosen.largeImage)}
            onPress={() => outside.toggle('largeImage')}
          >
            <Image source={{ uri: data.largeImage }} contentFit="contain" style={styles.photo} />
            <View style={styles.photoChoice}>
              <ChoiceImage chosen={Boolean(chosen.largeImage)} />
            </View>
          </Touchable>
        )}
        {texts.map(
          ([field, title]) =>
            data?.[field] && (
              <Touchable
                key={field}
                role="checkbox"
                aria-label={title}
                aria-checked={Boolean(chosen[field])}
                onPress={() => outside.toggle(field)}
              >
                <View style={styles.itemHeader}>
                  <Text selectable style={styles.itemTitle}>
                    {title}
                  </Text>
                  <ChoiceImage chosen={Boolean(chosen[field])} />
                </View>
                <Text style={styles.item}>{data[field]}</Text>
              </Touchable>
            ),
        )}
      </OfferDialog>
    </>
  )
}

/** Space at the end of a form, so that the control in its corner never covers the last field. */
export const RoomForExtendedData = () => <View style={styles.room} />

const texts: [keyof OutsideData, string][] = [
  ['name', 'Name'],
  ['brandName', 'Brand Name'],
  ['ingredients', 'Ingredients'],
]

type ControlProps = Pick<
  ReturnType<typeof useExtendedProductData>,
  'isFetching' | 'lastCalledDate' | 'data' | 'reload' | 'open'
> & { isFixed: boolean }

/** Says whether there is outside data, and how old it is. Draws nothing if there is none. */
function Control({ isFetching, lastCalledDate, data, reload, open, isFixed }: ControlProps) {
  const place = isFixed && styles.corner
  const height = isFixed ? 60 : 44
  const square = { width: height, height }

  if (isFetching)
    return (
      <View style={[place, square]}>
        <Loader size="small" />
      </View>
    )
  if (lastCalledDate)
    return (
      <View style={[place, styles.row, { minHeight: height }]}>
        <View>
          <Text style={styles.note}>Checked external</Text>
          <Text style={styles.note}>{lastCalledDate.toDateString()}</Text>
        </View>
        <Touchable aria-label="Reload external data" hitSlop={HIT_SLOP_ALL_DIRECTIONS} onPress={reload}>
          <ReloadIcon />
        </Touchable>
      </View>
    )
  if (!data) return null
  return (
    <Touchable aria-label="External Data" onPress={open} style={[place, styles.opener, square]}>
      <Image source={require('#/app/Images/how-to-scan-barcode-icon.png')} style={styles.barcode} />
    </Touchable>
  )
}

const circle = 'M10 0A10 10 0 1 1 10 20A10 10 0 1 1 10 0Z'
const tick = { d: 'M5.5 10.4L8.6 13.5L14.5 7', stroke: 'white' }
const check = { width: 20, height: 20, viewBox: '0 0 20 20', shapes: [circle], lines: [tick], lineWidth: 2 }
const Chosen = makeIcon({ ...check, fill: 'accent' })
const NotChosen = makeIcon({ ...check, fill: 'frost' })

const ChoiceImage = ({ chosen }: { chosen: boolean }) => (chosen ? <Chosen /> : <NotChosen />)

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderTopLeftRadius: 20,
    borderColor: Colors.borderColor,
    backgroundColor: Colors.white,
  },
  room: { height: 60 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6, paddingHorizontal: 16 },
  note: { fontSize: Fonts.size.small, lineHeight: 17 },
  opener: { alignItems: 'center', justifyContent: 'center' },
  barcode: { width: 30, height: 30 },
  photo: { width: '100%', height: 150 },
  photoChoice: { position: 'absolute', top: 0, right: 0 },
  itemHeader: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  item: { lineHeight: 22 },
  itemTitle: { fontWeight: Fonts.weight.semiBold },
})
