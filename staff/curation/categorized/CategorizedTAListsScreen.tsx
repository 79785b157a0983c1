import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { MenuIcon } from '#/features/lists/icons'
import { CuratedLists } from '#/staff/curation/lists/CuratedLists'
import { MenuPanel } from '#/staff/curation/lists/MenuPanel'
import { TAListsItem } from '#/staff/curation/lists/TAListsItem'
import {
  categorizedAdminTaListsRequest,
  updatePriorityAdminTaLists,
} from '#/staff/kit/pickers/categorizedAdminTaLists'
import { useOpenListEditor } from '#/staff/kit/pickers/useOpenListEditor'
import { BaseStyle } from '#/ui/BaseStyle'
import { HeaderForm } from '#/ui/HeaderForm'

/** Curators order the shopping lists by store and open them. */
export function CategorizedTAListsScreen() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'CategorizedTAListsItems'>()
  const { categorizedAdminTaLists, instacartRetailers, ...state } = useAppSelector(
    rootSelectors.getCategorizedAdminTALists,
  )
  const { openRecord: openList, opening } = useOpenListEditor('categorizedTaList', instacartRetailers)
  const [isMenuOpen, setIsMenuOpen] = useState(false)

  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      <HeaderForm
        navigation={navigation}
        isBackIcon
        title="Categorized TA Lists"
        rightActionName="Menu"
        rightActionIcon={<MenuIcon width={20} height={20} />}
        onSubmit={() => setIsMenuOpen(true)}
      />
      <CuratedLists
        lists={categorizedAdminTaLists}
        state={state}
        load={request => dispatch(categorizedAdminTaListsRequest(request))}
        renderItem={(list, isDragged) => (
          <TAListsItem
            list={list}
            isDragged={isDragged}
            isOpening={list.id === opening}
            onPress={() => openList(list.id)}
          />
        )}
        onReorder={ids => dispatch(updatePriorityAdminTaLists({ ids }))}
        emptyText="No Categorized TA Lists"
      />
      <MenuPanel
        isVisible={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        onAdd={() => {
          setIsMenuOpen(false)
          navigation.navigate('EditCategorizedTAList', { instacartRetailers })
        }}
      />
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
})
