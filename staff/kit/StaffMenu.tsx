import { CommonActions, useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet } from 'react-native'
import type { MoreStackRoutes } from '#/app/navigation/routes'
import type { RootState } from '#/app/store/rootState'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
import { MoreScreenListItemWithNotification } from './MoreScreenListItemWithNotification'

/** A route and, where it takes them, its parameters. */
type Target = {
  [Name in keyof MoreStackRoutes]: { opens: Name; params?: MoreStackRoutes[Name] }
}[keyof MoreStackRoutes]

export type MenuRow = Target & {
  title: string
  /** The queue in the store whose items the row counts. */
  queue?: keyof RootState
  /** Counts proposals for products under review apart from the others. */
  countsPendingApart?: boolean
  /** What the count means, shown on a long press. */
  tooltip?: string
}

/** What a menu reads of a queue. Any field may be missing if the queue was never loaded. */
interface Waiting {
  total?: number
  pendingTotal?: number
  isInitialFetching?: boolean
}

/** A screen of rows that each open one of the staff's tools. It loads nothing: the queues do. */
export const StaffMenu = ({ rows }: { rows: MenuRow[] }) => (
  <BaseStyle backgroundColor={Colors.lightDarkBgColor} style={styles.screen}>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
      {rows.map(row => (
        <Row key={row.title} {...row} />
      ))}
    </ScrollView>
  </BaseStyle>
)

function Row({ title, opens, params, queue, countsPendingApart, tooltip }: MenuRow) {
  const navigation = useNavigation()
  const waiting = useAppSelector(state => queue && state[queue]) as Waiting | undefined
  const { total = 0, pendingTotal = 0, isInitialFetching } = waiting ?? {}
  const count =
    countsPendingApart && pendingTotal
      ? { amount: `${pendingTotal} | ${total - pendingTotal}`, tooltip: PENDING_APART }
      : { amount: total, tooltip: total ? tooltip : undefined }

  return (
    <MoreScreenListItemWithNotification
      title={title}
      isNotificationLoading={isInitialFetching}
      onPress={() => navigation.dispatch(CommonActions.navigate(opens, params))}
      {...count}
    />
  )
}

const PENDING_APART = 'Pending Approval products | TA/Not TA status products'

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  rows: { gap: 24, paddingVertical: 26, paddingHorizontal: 15 },
})
