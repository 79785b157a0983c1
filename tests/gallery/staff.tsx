import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { sortPickerData } from '#/app/constants'
import { TovinStatusReview } from '#/app/statuses'
import { Colors } from '#/app/theme'
import { DragIcon } from '#/staff/kit/icons'
import type { FilterChoice, FilterSet } from '#/staff/kit/lists/FilterDropdown'
import { HeaderSearchForm } from '#/staff/kit/lists/HeaderSearchForm'
import { ProductListItem } from '#/staff/kit/lists/ProductListItem'
import { ReorderList } from '#/staff/kit/lists/ReorderList'
import { TotalProducts } from '#/staff/kit/lists/TotalProducts'
import { shadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { Touchable } from '#/ui/Touchable'

const { isApproved, almostApproved, notDudovAdizivad } = TovinStatusReview

const picture = 'https://pictures.example/products/oats.png'
const products = [
  { id: 1, name: 'Oat milk', smallImage: picture, approvalStatus: isApproved, scanCounter: 50 },
  { id: 2, name: 'Corn flakes', approvalStatus: notDudovAdizivad, scanCounter: 51, isSelected: true },
  {
    id: 3,
    name: 'Organic unsweetened almond drink with vanilla, family pack of twelve',
    approvalStatus: almostApproved,
    scanCounter: 12048,
  },
  { id: 4, name: 'Rye bread', scanCounter: 0 },
  { id: 5, name: 'Never scanned' },
]

const filters: FilterSet = {
  approvalStatus: {
    filterTitle: 'Approval Status',
    filterValues: {
      approved: { title: 'Approved', value: 'approved' },
      all: { title: 'All', value: null },
    },
  },
  categoriesFilter: {
    filterTitle: 'Categories',
    filterValues: {
      100087: { title: 'Household', value: '100087' },
      missing: { title: 'Missing category', value: 'missing' },
      100078: { title: 'Supplements', value: '100078' },
      foodOnly: { title: 'Food only', value: 'foodOnly' },
    },
  },
}

/** A list whose loads take a moment. It tells what it loaded. */
const StaffList = () => {
  const [isChoosing, setIsChoosing] = useState(false)
  const [text, setText] = useState('')
  const [sortType, setSortType] = useState('scan')
  const [filter, setFilter] = useState<FilterChoice>({})
  const [isLoading, setIsLoading] = useState(false)
  const [loads, setLoads] = useState<string[]>([])

  const load = (what: string) => {
    setLoads([...loads, what])
    setIsLoading(true)
    setTimeout(() => setIsLoading(false), 300)
  }

  return (
    <View style={styles.screen}>
      <HeaderSearchForm
        title="Search/Edit/Approve"
        action={{
          name: isChoosing ? 'Cancel' : 'Select',
          isQuiet: isChoosing,
          onPress: () => setIsChoosing(!isChoosing),
        }}
        isLoading={isLoading}
        search={{
          text,
          onChangeText: typed => {
            setText(typed)
            load(typed)
          },
          onCancel: () => {
            setText('')
            load('everything')
          },
        }}
        sort={{
          sortType,
          sortValues: sortPickerData,
          handleSort: value => {
            setSortType(value)
            load(`by ${value}`)
          },
        }}
        filter={{
          filters,
          filter,
          handleSelectFilter: choice => setFilter({ ...filter, ...choice }),
          handleApplyFilter: () => load(`only ${Object.values(filter).join(' ')}`),
          handleCleanFilter: () => {
            setFilter({})
            load('unfiltered')
          },
        }}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {products.map(product => (
          <ProductListItem
            key={product.id}
            item={product}
            withApprovalIcon={Boolean(product.approvalStatus)}
            multiSelect={isChoosing}
            handlePress={({ id }) => load(`product ${id}`)}
          />
        ))}
        <Text testID="loads" style={styles.loads}>
          {loads.join(', ')}
        </Text>
      </ScrollView>
      <TotalProducts total={1284} />
    </View>
  )
}

const shelves = Array.from({ length: 200 }, (_, index) => ({ id: index + 1, name: `List ${index + 1}` }))

/** Tells what was done to it. */
const Reordered = () => {
  const [lists, setLists] = useState(shelves)
  const [deeds, setDeeds] = useState<string[]>([])
  const tell = (deed: string) => setDeeds(all => [...all, deed])

  return (
    <View style={styles.screen}>
      <Text testID="deeds">{deeds.join(', ')}</Text>
      <ReorderList
        items={lists}
        header={<Text>Above the lists</Text>}
        footer={<Text>Below the lists</Text>}
        onReorder={reordered => {
          setLists(reordered)
          tell(`${reordered[0]?.name}, ${reordered[1]?.name} first`)
        }}
        onRefresh={() => tell('refresh')}
        onEndReached={() => tell('end')}
        renderItem={({ name }, isDragged) => (
          <Touchable onPress={() => tell(`open ${name}`)} style={[styles.row, isDragged && shadow.drug]}>
            <DragIcon />
            <Text>{name}</Text>
          </Touchable>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.lightDarkBgColor },
  list: { paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, backgroundColor: Colors.white },
  loads: { marginHorizontal: 15 },
})

export const staff = { 'Staff list': StaffList, 'Reordered list': Reordered }
