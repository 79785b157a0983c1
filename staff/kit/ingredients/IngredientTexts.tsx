import type { ReactNode } from 'react'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { IngredientField } from './IngredientField'
import type { IngredientKind, LoadedTexts } from './recognition'

interface Props {
  /** Holds the texts as they were loaded, and the known ingredients in them. */
  product: LoadedTexts &
    Pick<EmployeeProduct, 'ingredientsSet' | 'activeIngredientsSet' | 'inactiveIngredientsSet'>
  draft: ProductDraft
  change: (changes: Partial<ProductDraft>) => void
  /** Active and inactive ingredients stay beside the product's own photo, whichever photo is chosen. */
  hasPartsBesideOwnPhoto?: boolean
  /** Shows the texts as they will be sent, in place of words in the colours of their verdicts. */
  isPlain?: boolean
  /** The fields that stand below the first text. */
  children?: ReactNode
}

/** The four ingredient texts of a product. Each is edited beside the photo on which it stands. */
export function IngredientTexts({
  product,
  draft,
  change,
  hasPartsBesideOwnPhoto = false,
  isPlain = false,
  children,
}: Props) {
  const chosen = photoOfIngredients(draft)
  const own = { name: 'ingredientImage', photo: draft.ingredientImage } as const

  const text = (kind: IngredientKind, { name, photo } = chosen) => ({
    kind,
    value: draft[kind],
    loaded: product[kind] ?? '',
    onChange: (value: string) => change({ [kind]: value }),
    photo,
    setPhoto: (cut: string) => change({ [name]: cut }),
  })
  const known = (set: EmployeeProduct['ingredientsSet']) => (isPlain ? undefined : (set ?? []))
  const besideParts = hasPartsBesideOwnPhoto ? own : chosen

  return (
    <>
      <IngredientField {...text('ingredients')} ingredientsSet={known(product.ingredientsSet)} />
      {children}
      <IngredientField {...text('containsClause')} />
      <IngredientField
        {...text('activeIngredients', besideParts)}
        ingredientsSet={known(product.activeIngredientsSet)}
      />
      <IngredientField
        {...text('inactiveIngredients', besideParts)}
        ingredientsSet={known(product.inactiveIngredientsSet)}
      />
    </>
  )
}

/** The photo on which the ingredients stand: the product's own, or the one that was chosen among those on offer. */
export const photoOfIngredients = ({ offered, isSwapImages, ...draft }: ProductDraft) => {
  const name = offered && isSwapImages ? 'largeImage' : 'ingredientImage'
  const { images = [], selectedId } = offered?.[name] ?? {}
  const chosen = images.find(({ id }) => id === selectedId)
  return { name, photo: chosen?.url || draft[name] } as const
}
