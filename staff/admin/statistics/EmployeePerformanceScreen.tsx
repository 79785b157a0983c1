import { ScrollView, StyleSheet, View } from 'react-native'
import { EmployeeScreenNames } from '#/app/statuses'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Colors, Fonts } from '#/app/theme'
import { DateRangePicker } from '#/staff/kit/lists/DateRangePicker'
import { BaseStyle } from '#/ui/BaseStyle'
import { Loader } from '#/ui/Loader'
import { getDefaultShadow } from '#/ui/shadow'
import { Text } from '#/ui/Text'
import { getEmployeePerformanceAction, type TrackingInfo } from './employeePerformance'
import { useDateRange } from './useDateRange'

/** What each of the staff has done on some days. */
export function EmployeePerformanceScreen() {
  const { trackingInfo, isFetching } = useAppSelector(state => state.employeePerformance)
  const { range, onChange } = useDateRange(useAction(getEmployeePerformanceAction.request))

  return (
    <BaseStyle backgroundColor={Colors.lightDarkBgColor} style={styles.screen}>
      <View style={styles.body}>
        {trackingInfo.length > 0 ? (
          <ScrollView contentContainerStyle={styles.cards}>
            {trackingInfo.map((info, place) => (
              <EmployeePerformanceItem key={info.username ?? place} info={info} />
            ))}
          </ScrollView>
        ) : (
          !isFetching && <Text style={styles.empty}>No activity found is specified date range</Text>
        )}
        <Loader global isFetching={isFetching} customStyles={styles.veil} />
      </View>
      <DateRangePicker range={range} onChange={onChange} />
    </BaseStyle>
  )
}

const EmployeePerformanceItem = ({ info }: { info: TrackingInfo }) => (
  <View style={styles.card}>
    <Text role="heading" style={styles.name}>
      {info.email || info.username}
    </Text>
    {counters.map(([label, counter]) => (
      <View key={counter} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.count}>{info[counter]}</Text>
      </View>
    ))}
  </View>
)

const counters = [
  ['Customer Photos', 'totalCustomerPhotosCount'],
  ['Edit Items', 'totalEditItemsCount'],
  ['Image Proposals', 'totalImageProposalsCount'],
  ['Pending Customer Products', 'totalCustomerProductsCount'],
  [EmployeeScreenNames.PendingCustomerProducts_data_entry, 'totalPriorityItemsForEditingCount'],
  ['Questionable Products', 'totalQuestionableCount'],
  [EmployeeScreenNames.PendingReview_default, 'totalPendingReviewCount'],
  ['Minutes Online', 'totalMinutesOnlineCount'],
  ['Not TA items with one ingredient', 'totalNotTaItemsWithOneIngredientCount'],
  ['Ta Items with bad ingredients', 'totalTaItemsWithBadIngredientsCount'],
  ['Not Ta Items with no bad ingredients', 'totalNotTaItemsWithNoBadIngredientsCount'],
  ['Reported Issues', 'totalReportedIssuesCount'],
] as const

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  body: { flex: 1 },
  cards: { gap: 16, padding: 16 },
  empty: { margin: 'auto', padding: 24, textAlign: 'center' },
  veil: { backgroundColor: 'rgba(248, 248, 248, 0.7)' },
  card: { padding: 16, borderRadius: 10, backgroundColor: Colors.white, ...getDefaultShadow() },
  name: {
    paddingBottom: 10,
    marginBottom: 6,
    borderBottomWidth: 1,
    borderBottomColor: Colors.primaryBorder,
    fontWeight: Fonts.weight.bold,
  },
  row: { flexDirection: 'row', gap: 16, paddingVertical: 5 },
  label: { flex: 1 },
  count: { fontWeight: Fonts.weight.bold },
})
