import { useState } from 'react'
import { TovinStatusReview } from '#/app/statuses'
import { Colors } from '#/app/theme'
import { ProductListIcon } from '#/ui/icons'
import { ListItem } from '#/ui/ListItem'
import { MultiSelectPollItem } from '#/ui/MultiSelectPollItem'
import { HappySearchPlaceholder, NoResults } from '#/ui/placeholders'
import { SearchableDropdownItem } from '#/ui/SearchableDropdownItem'
import { SwitchComponent } from '#/ui/SwitchComponent'
import { Text } from '#/ui/Text'
import { Page } from './Page'

const picture = require('#/app/Images/approved-icon.png')

const ListRows = () => {
  const [pressed, setPressed] = useState('')
  const say = ({ name }: { name: string }) => setPressed(`${name} pressed`)
  return (
    <Page style={{ gap: 0 }}>
      <ListItem data={{ name: 'Organic snacks', image: picture }} onPress={say} />
      <ListItem data={{ name: 'No picture yet' }} onPress={say} />
      <ListItem data={{ name: 'Empty circle' }} isImagePlaceholder={false} />
      <ListItem data={{ name: 'My Lists' }} iconComponent={<ProductListIcon />} />
      <ListItem data={{ name: 'Statistics' }} withoutImage middleComponent={<Text>Last 30 days</Text>} />
      <ListItem data={{ name: 'Share list' }} withoutImage withoutArrow />
      <ListItem data={{ name: 'Loading' }} isLoading />
      <ListItem
        data={{ name: 'Unsweetened almond milk with vanilla from Madagascar, family pack of six cartons' }}
        isHighlighted
        searchText="almond milk"
      />
      <Text>{pressed}</Text>
    </Page>
  )
}

const PickerRows = () => {
  const [count, setCount] = useState(0)
  return (
    <Page style={{ paddingHorizontal: 0, gap: 0 }}>
      <SearchableDropdownItem
        name={`Pressed ${count} times`}
        isEnabled={false}
        onPress={() => setCount(count + 1)}
      />
      <SearchableDropdownItem name="Disabled" disabled onPress={() => setCount(count + 1)} />
      <SearchableDropdownItem
        name="Oat Crunch Granola"
        subName="Meadowlark"
        description="Cereals"
        withImage
        withStatus
        approvalStatus={TovinStatusReview.isApproved}
        chosen
      />
      <SearchableDropdownItem name="Sea salt crackers" withImage scanCounter={100} defaultChosen chosen />
      <SearchableDropdownItem name="Apple juice" scanCounter={1204} selectionMode />
      <SearchableDropdownItem name="Being dragged" isActive />
    </Page>
  )
}

const Choices = () => {
  const [isOn, setIsOn] = useState(false)
  const [answer, setAnswer] = useState('')
  const select = (value: string, isTicked: boolean) => setAnswer(`${value}: ${isTicked ? 'yes' : 'no'}`)
  return (
    <Page style={{ paddingHorizontal: 0 }}>
      <MultiSelectPollItem optionText="Peanuts" value="Peanuts" onSelect={select} />
      <MultiSelectPollItem
        optionText="Milk, butter and other dairy products"
        value="Milk"
        selected
        onSelect={select}
      />
      <Text>{answer}</Text>
      <SwitchComponent
        label="Approved only"
        tooltip="Hides every other product"
        value={isOn}
        onChange={setIsOn}
        containerStyle={{ paddingHorizontal: 24 }}
      />
      <SwitchComponent label="Sellable" value={false} disabled containerStyle={{ paddingHorizontal: 24 }} />
      <SwitchComponent label="Not set yet" containerStyle={{ paddingHorizontal: 24 }} />
      <SwitchComponent
        label="Featured"
        value={false}
        withNegative={false}
        defaultTrackColor="accentLight"
        containerStyle={{ paddingHorizontal: 24 }}
      />
    </Page>
  )
}

const Placeholders = () => (
  <Page style={{ backgroundColor: Colors.white }}>
    <NoResults />
    <HappySearchPlaceholder text="Search by product names, brands, categories, stores, ingredients and more." />
  </Page>
)

export const rows = {
  'List rows': ListRows,
  'Picker rows': PickerRows,
  Choices,
  Placeholders,
}
