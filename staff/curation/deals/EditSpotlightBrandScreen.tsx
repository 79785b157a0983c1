import { RelatedBrands } from '#/staff/curation/brands/RelatedBrands'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { InputField } from '#/staff/kit/fields/InputField'
import { PictureField } from '#/staff/kit/fields/PictureField'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { BrandField } from '#/staff/kit/pickers/BrandField'
import { Failure } from '#/ui/Failure'
import { useSpotlightBrand } from './useSpotlightBrand'

/** Staff write the deal of the day. */
export function EditSpotlightBrandScreen() {
  const { draft, change, field, isBusy, hasFailed, load, save, dialog } = useSpotlightBrand()

  return (
    <EditorScreen
      title="Spotlight Brand"
      isBusy={isBusy}
      dialog={dialog}
      rightActionName="Update"
      disabled={hasFailed}
      onSubmit={save}
    >
      {hasFailed ? (
        <Failure retry={load} />
      ) : (
        <>
          <PictureField
            name="Logo"
            value={draft.image}
            onChange={(image, imageFile) => change({ image, imageFile })}
          />
          <SwitchField label="Spotlight enabled" {...field('isSpotlightEnabled')} />
          <BrandField
            title="Primary Brand"
            pickerTitle="Set Primary Brand"
            canCreate={false}
            {...field('brand')}
          />
          <RelatedBrands {...field('relatedBrands')} />
          <TextArea label="Promo detail" placeholder="tap to add" {...field('promoDetail')} />
          <TextArea
            label="Detail page promo detail"
            placeholder="tap to add"
            {...field('detailPagePromoDetail')}
          />
          <SwitchField
            label="Promo code needed"
            value={draft.isPromoNeeded}
            onChange={isPromoNeeded => change({ isPromoNeeded, promoCode: '' })}
          />
          <InputField
            placeholder="Promo code"
            {...asTyped}
            disabled={!draft.isPromoNeeded}
            {...field('promoCode')}
          />
          <TextArea
            label="Button text"
            placeholder="tap to add"
            multiline={false}
            {...asTyped}
            {...field('buttonText')}
          />
          <TextArea
            label="Detail page button text"
            placeholder="tap to add"
            multiline={false}
            {...asTyped}
            {...field('detailPageButtonText')}
          />
          <TextArea label="Button URL" placeholder="tap to add" {...asTyped} {...field('buttonUrl')} />
          <TextArea label="Description" placeholder="tap to add" {...field('description')} />
          <TextArea label="Expiration detail" placeholder="tap to add" {...field('expirationDetail')} />
        </>
      )}
    </EditorScreen>
  )
}

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const
