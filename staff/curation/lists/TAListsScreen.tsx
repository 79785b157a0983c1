import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { MenuIcon, SelectIcon } from '#/features/lists/icons'
import { ReloadIcon } from '#/staff/kit/icons'
import { useOpenListEditor } from '#/staff/kit/pickers/useOpenListEditor'
import { BaseStyle } from '#/ui/BaseStyle'
import { HeaderForm } from '#/ui/HeaderForm'
import { Text } from '#/ui/Text'
import { adminTaListsRequest, setTaListsPriority } from './adminTaLists'
import { CuratedLists } from './CuratedLists'
import { EyeIcon, HideIcon } from './icons'
import { MenuEntry, MenuPanel } from './MenuPanel'
import { SelectionBar } from './SelectionBar'
import { TAListsItem } from './TAListsItem'
import { useDeliveryLinks } from './useDeliveryLinks'

/** Curators order the shopping lists, open them and look after their links to the delivery service. */
export function TAListsScreen() {
  const dispatch = useAppDispatch()
  const navigation = useAppNavigation<'TAListsItems'>()
  const { adminTaLists, instacartRetailers, ...state } = useAppSelector(rootSelectors.getAdminTAList)
  const { openRecord: openList, opening } = useOpenListEditor('taList', instacartRetailers)
  const [isMenuOpen, setIsMenuOpen] = useState(false)
  const { chosen, toggle, start, end } = useChosenLists()
  const closeMenu = () => setIsMenuOpen(false)
  const links = useDeliveryLinks(closeMenu)

  return (
    <BaseStyle shouldShowNoConnectionModal={false} style={styles.screen}>
      <HeaderForm
        navigation={navigation}
        isBackIcon
        title="TA Shopping Lists"
        onAfterTitleAction={chosen && end}
        afterTitleActionName="Cancel"
        rightActionName="Menu"
        rightActionIcon={<MenuIcon width={20} height={20} />}
        onSubmit={() => setIsMenuOpen(true)}
      />
      <CuratedLists
        lists={adminTaLists}
        state={state}
        load={request => dispatch(adminTaListsRequest(request))}
        renderItem={(list, isDragged) => (
          <TAListsItem
            list={list}
            isDragged={isDragged}
            isOpening={list.id === opening}
            isChosen={chosen?.includes(String(list.id))}
            onPress={() => (chosen ? toggle(String(list.id)) : openList(list.id))}
          />
        )}
        onReorder={ids => dispatch(setTaListsPriority(ids))}
        emptyText="No TA Lists"
      />
      {chosen && <SelectionBar chosen={chosen} onEnd={end} />}
      <MenuPanel
        isVisible={isMenuOpen}
        isBusy={links.isBusy}
        onClose={closeMenu}
        onAdd={() => {
          closeMenu()
          navigation.navigate('EditTAList', { instacartRetailers })
        }}
      >
        <MenuEntry
          icon={<ReloadIcon />}
          title="Regenerate Instacart links for all lists"
          onPress={() => links.renew()}
        />
        <MenuEntry
          icon={<SelectIcon withBackground={false} fill={Colors.title} />}
          title="Select lists to regenerate Instacart links for"
          onPress={() => {
            closeMenu()
            if (chosen) end()
            else start()
          }}
        />
        <Text style={styles.label}>Instacart links for all lists:</Text>
        <View style={styles.pair}>
          <MenuEntry icon={<EyeIcon />} title="Show all" onPress={() => links.show(true)} />
          <MenuEntry icon={<HideIcon />} title="Hide all" onPress={() => links.show(false)} />
        </View>
      </MenuPanel>
    </BaseStyle>
  )
}

/** The ids of the selected lists, in order of selection. Undefined while curators are not selecting any. */
const useChosenLists = () => {
  const [chosen, setChosen] = useState<string[]>()
  return {
    chosen,
    toggle: (id: string) =>
      setChosen((held = []) => (held.includes(id) ? held.filter(other => other !== id) : [...held, id])),
    start: () => setChosen([]),
    end: () => setChosen(undefined),
  }
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  label: { marginTop: 12, paddingHorizontal: 12, fontWeight: Fonts.weight.semiBold },
  pair: { flexDirection: 'row', flexWrap: 'wrap' },
})
