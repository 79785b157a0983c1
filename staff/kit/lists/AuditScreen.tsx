import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Id } from '#/app/ids'
import type { Paging } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import type { EmployeeProduct } from '#/staff/kit/employeeProduct'
import { type Editor, getPickerUsers } from '#/staff/kit/pickers/pickerUsers'
import { HeaderForm } from '#/ui/HeaderForm'
import { type DateRange, DateRangePicker, getToday } from './DateRangePicker'
import { ListScreen } from './ListScreen'
import { PickerSelect } from './PickerSelect'
import { ProductListItem } from './ProductListItem'

/** Whose work is listed, and of which days. Without `userId`, it is everybody's. */
export interface Audited extends DateRange {
  userId?: Id
}

interface Props {
  title: string
  /** The people whose work can be listed. Undefined while loading. */
  editors?: Editor[]
  queue: Paging & { products: EmployeeProduct[]; asked: Partial<Audited> }
  load: (request: PageRequest & Partial<Audited>) => void
  openProduct: (product: EmployeeProduct) => void
  isOpening: boolean
  /** Shows the work of all days until something is chosen. Such a list is kept for the next visit. */
  opensWithAll?: boolean
  /** Shows how each product is judged, and how many there are. */
  isDetailed?: boolean
}

/** What data entry has done: today's work of everybody, until staff choose a person or other days. */
export function AuditScreen({
  title,
  editors,
  queue,
  load,
  openProduct,
  isOpening,
  opensWithAll = false,
  isDetailed = false,
}: Props) {
  const [today] = useState(getToday)
  const [asked, setAsked] = useState<Partial<Audited>>(opensWithAll ? {} : today)
  const audited: Audited = { ...today, ...asked }
  const loadAudited = (request: PageRequest, changed?: Partial<Audited>) => {
    const next = { ...audited, ...changed }
    setAsked(next)
    load({ ...next, ...request })
  }
  const change = (changed: Partial<Audited>) => loadAudited({ isInitialFetching: true }, changed)

  // The list may still show what was chosen on the last visit, unlike the header.
  const [isStale] = useState(() => !opensWithAll || Object.values(queue.asked).some(Boolean))

  return (
    <ListScreen
      header={
        <HeaderForm
          navigation={useNavigation()}
          isBackIcon
          title={title}
          rightAction={
            <View style={styles.editor}>
              <PickerSelect
                name="Done by"
                items={getPickerUsers(editors)}
                value={audited.userId ?? 0}
                onValueChange={id => change({ userId: id || undefined })}
                disabled={!editors}
              />
            </View>
          }
        />
      }
      items={queue.products}
      paging={queue}
      load={request => (request.isRefreshing ? loadAudited(request) : load({ ...asked, ...request }))}
      opening={isStale ? 'always' : 'ifEmpty'}
      total={isDetailed ? queue.total : undefined}
      renderItem={product => (
        <ProductListItem
          item={product}
          handlePress={openProduct}
          withApprovalIcon={isDetailed}
          withCounter={false}
        />
      )}
      emptyText="No Products found."
      isBusy={isOpening}
      footer={<DateRangePicker range={audited} onChange={change} />}
    />
  )
}

const styles = StyleSheet.create({
  /** Leaves room for the title beside a long name. */
  editor: { maxWidth: 95 },
})
