import type { FlashListRef } from '@shopify/flash-list'
import { useRef, useState } from 'react'
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native'
import { useCloseScreen } from '#/app/navigation/useCloseScreen'
import { isNew } from '#/staff/admin/dictionary/saveDictionary'
import { askToLeave } from '#/staff/kit/ask'
import { PlusIcon, Sync } from '#/staff/kit/icons'
import { ListScreen } from '#/staff/kit/lists/ListScreen'
import { HeaderForm } from '#/ui/HeaderForm'
import { useOnePress } from '#/ui/useOnePress'
import { AllergenCard } from './AllergenCard'
import type { DictionaryAllergen } from './dictionaryAllergen'
import { IngredientsPicker } from './IngredientsPicker'
import { useAllergens } from './useAllergens'

/** The dictionary of allergens. Shoppers choose from it what the app warns them of. */
export function AllergensListingScreen() {
  const close = useCloseScreen()
  const once = useOnePress()
  const list = useRef<FlashListRef<DictionaryAllergen>>(null)
  const { allergens, isBusy, hasFailed, hasEdits, ...dictionary } = useAllergens()
  /** The allergen that the picker is open for. */
  const [pickingId, setPickingId] = useState<string>()
  const related = allergens.find(({ id }) => id === pickingId)?.relatedIngredients ?? []

  const add = () => {
    if (dictionary.add()) list.current?.scrollToOffset({ offset: 0, animated: true })
  }
  const renderCard = (item: DictionaryAllergen) => (
    <AllergenCard key={item.id} {...dictionary.cardOf(item)} addIngredients={() => setPickingId(item.id)} />
  )
  const leave = once(async () => {
    if (!hasEdits || (await askToLeave())) close()
  })

  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={styles.screen}>
      <ListScreen
        ref={list}
        header={
          <HeaderForm
            isBackIcon
            onCancel={leave}
            title="Allergens"
            onMiddleLinkAction={add}
            middleActionName="Add allergen"
            middleActionIcon={<PlusIcon width={30} height={30} />}
            onSubmit={dictionary.save}
            rightActionName="Sync allergens"
            rightActionIcon={<Sync />}
            isLoading={isBusy}
          />
        }
        hasFields
        opening="always"
        // Not among the items: the list mixes up their order for screen readers and the Tab key.
        top={!isBusy && allergens.filter(isNew).map(renderCard)}
        items={allergens.filter(item => !isNew(item))}
        paging={{ isInitialFetching: isBusy, errorCounter: Number(hasFailed), isFinished: true }}
        load={({ isRefreshing }) => (isRefreshing ? dictionary.refresh() : dictionary.load())}
        renderItem={renderCard}
      />
      <IngredientsPicker
        isVisible={pickingId !== undefined}
        taken={related}
        onCancel={() => setPickingId(undefined)}
        onAdd={picks => {
          if (pickingId) dictionary.change(pickingId, { relatedIngredients: [...related, ...picks] })
          setPickingId(undefined)
        }}
      />
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
