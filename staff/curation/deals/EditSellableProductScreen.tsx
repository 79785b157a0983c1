import type { RouteProp } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { buildForm } from '#/app/api/forms'
import { TIME_OFFSET } from '#/app/constants'
import type { Id } from '#/app/ids'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import type { CatalogProduct } from '#/features/product/catalogProduct'
import { readStaffRecord } from '#/features/product/staffRecord'
import type { CurationRoutes } from '#/staff/curation/routes'
import { EditorScreen } from '#/staff/kit/editor/EditorScreen'
import { useDecisions } from '#/staff/kit/editor/useDecisions'
import { useDraft } from '#/staff/kit/editor/useDraft'
import { useMenuLink } from '#/staff/kit/editor/useMenuLink'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { SwitchField } from '#/staff/kit/fields/SwitchField'
import { TACompletedStatus } from '#/staff/kit/fields/TACompletedStatus'
import { TextArea } from '#/staff/kit/fields/TextArea'
import { UnEditableData } from '#/staff/kit/fields/UnEditableData'
import { useLookUp } from '#/staff/kit/fields/useLookUp'
import { NoPhoto } from '#/staff/kit/pictures/NoPhoto'
import { Image } from '#/ui/Image'
import { Text } from '#/ui/Text'

interface Props {
  route: RouteProp<CurationRoutes, 'EditSellableProduct'>
}

/** Staff decide whether the maker's shop sells a product, and where. */
export function EditSellableProductScreen({ route }: Props) {
  const { id } = route.params
  const product = useLookUp(id, readStaffRecord<CatalogProduct>, null)
  return <EditSellableProduct key={product?.id} id={id} product={product} />
}

interface EditorProps {
  id: Id
  /** Undefined while loading, null if there is no such product. */
  product?: CatalogProduct | null
}

function EditSellableProduct({ id, product }: EditorProps) {
  const { draft, change, field } = useDraft(() => offerOf(product))
  const { isBusy, save, dialog } = useOffer(id, draft, product?.name)

  return (
    <EditorScreen
      title="Sellable Product"
      isBusy={isBusy || product === undefined}
      dialog={dialog}
      disabled={!product}
      onSubmit={save}
    >
      {product ? (
        <>
          {product.largeImage ? (
            <Image source={{ uri: product.largeImage }} contentFit="contain" style={styles.photo} />
          ) : (
            <NoPhoto />
          )}
          <SwitchField label="Sellable" {...field('isSellable')} />
          {draft.isSellable && (
            <TextArea
              label="Shopping link"
              placeholder="tap to add"
              autoCapitalize="none"
              autoCorrect={false}
              {...field('sellableLink')}
            />
          )}
          <SwitchField
            label="Show in Listing"
            value={draft.isPrioritySellable}
            // A listed product is always for sale.
            onChange={isListed =>
              change({ isPrioritySellable: isListed, ...(isListed && { isSellable: true }) })
            }
          />
          <UnEditableData title="Name" value={product.name} />
          <UnEditableData title="Barcode" value={product.upc} />
          <TACompletedStatus approvalStatus={product.approvalStatus} light={false} />
        </>
      ) : (
        <Text style={styles.missing}>Product not found</Text>
      )}
    </EditorScreen>
  )
}

const offerOf = (product?: CatalogProduct | null) => ({
  isSellable: product?.isSellable ?? false,
  isPrioritySellable: product?.isPrioritySellable,
  sellableLink: product?.sellableLink ?? '',
})

type Offer = ReturnType<typeof offerOf>

export const offerForm = async (id: Id, { isSellable, isPrioritySellable, sellableLink }: Offer) =>
  buildForm(
    ['id', id],
    ['isSellable', isSellable],
    ...(isPrioritySellable == null ? [] : [['isPrioritySellable', isPrioritySellable] as const]),
    ...(sellableLink ? [['sellableLink', sellableLink] as const] : []),
    ['offset', TIME_OFFSET],
  )

const useOffer = (id: Id, offer: Offer, name?: string) => {
  const navigation = useAppNavigation<'EditSellableProduct'>()
  const profile = useAppSelector(rootSelectors.getProfile)
  const { once, send, isBusy, isDone } = useDecisions(id, name)
  const menuLink = useMenuLink()

  return {
    isBusy,
    save: once(async () => {
      await send({
        endpoint: endpointByRole(profile, 'product/update', 'admin', 'promoteddataentry'),
        form: () => offerForm(id, offer),
      })
    }),
    dialog: {
      isVisible: isDone,
      title: 'The product has been updated',
      links: [
        { text: 'View Sellable Products List', onPress: () => navigation.popTo('SellableProducts') },
        menuLink,
      ],
    },
  }
}

const styles = StyleSheet.create({
  photo: { width: '100%', aspectRatio: 1 },
  missing: { marginTop: 62, textAlign: 'center' },
})
