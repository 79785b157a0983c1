import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { taListsRequest } from '#/features/explore/lists/taLists'
import { NoResultsSearchPlaceholder } from '#/ui/placeholders'
import type { ProductDraft } from '../productDraft'
import { Picker } from './Picker'
import { withName } from './withName'

interface Props {
  isVisible: boolean
  taken: ProductDraft['taLists']
  onAdd: (lists: ProductDraft['taLists']) => void
  onCancel: () => void
}

/** Offers all curated lists, those that shoppers don't see yet too. */
export function TaListsPicker({ isVisible, taken, onAdd, onCancel }: Props) {
  const { taLists, isFetching } = useAppSelector(rootSelectors.getTAList)
  const load = useAction(taListsRequest)
  // Whoever comes back from the list editor may have changed them.
  useFocusEffect(useCallback(() => void load({}), [load]))
  const [text, setText] = useState('')
  const name = text.trim()

  return (
    <Picker
      isVisible={isVisible}
      title="Add New TA Lists"
      taken={taken}
      onCancel={() => {
        onCancel()
        setText('')
      }}
      onAdd={lists => {
        onAdd(lists)
        setText('')
      }}
      text={text}
      onChangeText={setText}
      prompt="Search for TA list"
      items={withName(taLists, name)}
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
