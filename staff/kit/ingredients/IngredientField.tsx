import { useId } from 'react'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { IngredientsArea } from './IngredientsArea'
import { IngredientsModal } from './IngredientsModal'
import { type IngredientKind, isFound } from './recognition'
import { openField } from './textDialog'

interface Props {
  kind: IngredientKind
  value: string
  /** The text as the product was opened with it. */
  loaded: string
  onChange: (text: string) => void
  /** The known ingredients in the text, if it is to show as words in their colours. */
  ingredientsSet?: EmployeeProduct['ingredientsSet']
  /** The photo beside which the text is edited. Without one it is edited in place. */
  photo: string
  /** Gets the photo after it was cropped. */
  setPhoto: (photo: string) => void
}

/** One of the ingredient texts, with the dialog in which it is edited beside its photo. */
export function IngredientField({ kind, value, loaded, onChange, ingredientsSet, photo, setPhoto }: Props) {
  const id = useId()
  const isOpen = openField.useValue() === id
  const open = () => openField.set(id)
  const close = () => openField.set(undefined)

  const takeOver = (text: string) => {
    if (isFound(kind, text)) onChange(text)
    close()
  }

  return (
    <>
      <IngredientsArea
        label={kind === 'containsClause' ? 'Contains (Allergens)' : titles[kind]}
        value={value}
        onChange={onChange}
        // A text that is begun here is edited beside the photo as soon as there is one.
        onFocus={() => kind !== 'ingredients' && value && open()}
        ingredientsSet={ingredientsSet}
        onOpenPhoto={photo ? open : undefined}
      />
      {photo !== '' && (
        <IngredientsModal
          isVisible={isOpen}
          kind={kind}
          title={titles[kind]}
          value={value}
          loaded={loaded}
          photo={photo}
          setPhoto={setPhoto}
          onDone={takeOver}
          onCancel={close}
        />
      )}
    </>
  )
}

const titles: Record<IngredientKind, string> = {
  ingredients: 'Ingredients',
  containsClause: 'Contains Clause',
  activeIngredients: 'Active Ingredients',
  inactiveIngredients: 'Inactive Ingredients',
}
