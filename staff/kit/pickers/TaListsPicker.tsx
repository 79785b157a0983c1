import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Colors } from '#/app/theme'
import type { TaList } from '#/features/explore/lists/taLists'
import type { ProductDraft } from '#/staff/kit/editor/productDraft'
import { NoResultsSearchPlaceholder } from '#/ui/placeholders'
import { Picker } from './Picker'
import { withName } from './withName'

interface Props {
  isVisible: boolean
  title: string
  lists: TaList[]
  isFetching: boolean
  load: () => void
  taken: ProductDraft['taLists']
  onAdd: (lists: ProductDraft['taLists']) => void
  onCancel: () => void
}

/** Offers all curated lists of one kind, even if shoppers don't see them yet. */
export function TaListsPicker({ isVisible, title, lists, isFetching, load, taken, onAdd, onCancel }: Props) {
  // Somebody who comes back from the list editor may have changed them.
  const loadAgain = useEffectEvent(load)
  useFocusEffect(useCallback(() => void loadAgain(), []))
  const [text, setText] = useState('')
  const name = text.trim()

  return (
    <Picker
      isVisible={isVisible}
      title={title}
      taken={taken}
      onCancel={() => {
        onCancel()
        setText('')
      }}
      onAdd={picks => {
        onAdd(picks)
        setText('')
      }}
      text={text}
      onChangeText={setText}
      prompt="Search for TA list"
      items={withName(lists, name)}
      isFetching={isFetching}
      rowOf={({ name, image, isActive }) => ({
        name,
        withImage: true,
        image,
        isActive,
        disabledCheckIconColor: Colors.textSecondary,
        containerStyles: isActive === false && styles.inactive,
      })}
      empty={name ? <NoResultsSearchPlaceholder /> : null}
    />
  )
}

const styles = StyleSheet.create({
  inactive: { backgroundColor: Colors.disabled },
})
