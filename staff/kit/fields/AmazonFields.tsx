import { useLayoutAnimationAfterMount } from '#/app/layoutAnimation'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { SwitchField } from './SwitchField'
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
      <SwitchField
        label="Amazon Sellable"
        value={isAmazonSellable}
        onChange={isOn => change({ isAmazonSellable: isOn })}
        disabled={isReadOnly}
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
