import { StyleSheet } from 'react-native'
import { useLayoutAnimationAfterMount } from '#/app/layoutAnimation'
import { Colors } from '#/app/theme'
import { SwitchComponent } from '#/ui/SwitchComponent'
import type { ProductDraft } from '../productDraft'
import { TextArea } from './TextArea'
import { UnEditableData } from './UnEditableData'

interface Props {
  draft: ProductDraft
  change: (changes: Partial<ProductDraft>) => void
  isReadOnly?: boolean
}

const LINK = 'Amazon Sellable Link'

/** Whether a product is sold at the online retailer, and where. */
export function AmazonFields({ draft, change, isReadOnly = false }: Props) {
  const { isAmazonSellable, amazonSellableLink } = draft
  useLayoutAnimationAfterMount(isAmazonSellable)

  return (
    <>
      <SwitchComponent
        label="Amazon Sellable"
        value={isAmazonSellable}
        onChange={isOn => change({ isAmazonSellable: isOn })}
        disabled={isReadOnly}
        withNegative={false}
        containerStyle={[styles.row, isReadOnly && styles.readOnly]}
      />
      {isAmazonSellable &&
        (isReadOnly ? (
          <UnEditableData title={LINK} value={amazonSellableLink} />
        ) : (
          <TextArea
            label={LINK}
            placeholder="tap to add"
            autoCapitalize="none"
            autoCorrect={false}
            value={amazonSellableLink}
            onChange={link => change({ amazonSellableLink: link })}
          />
        ))}
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: 14,
    paddingHorizontal: 26,
    borderBottomWidth: 2,
    borderBottomColor: Colors.baseLight,
  },
  readOnly: { borderBottomColor: Colors.white, backgroundColor: Colors.baseLight },
})
