import { type ReactNode, useEffect, useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { askServer } from '#/app/api/askServer'
import { endpointSchema } from '#/app/api/endpointSchema'
import type { ServerReply } from '#/app/api/replies'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { prettifyAmount } from '#/app/text'
import { Colors, Fonts } from '#/app/theme'
import { DateRangePicker } from '#/staff/kit/lists/DateRangePicker'
import { BaseStyle } from '#/ui/BaseStyle'
import { Loader } from '#/ui/Loader'
import { Text } from '#/ui/Text'
import { getScanStatisticsRangeAction } from './scanRange'
import { useDateRange } from './useDateRange'

/** How the app is used and what its catalogue lacks. */
export function StatisticsScreen() {
  const { statistics, isLoading } = useStatistics()

  return (
    <BaseStyle backgroundColor={Colors.white} style={styles.screen}>
      {isLoading ? (
        <Loader />
      ) : statistics ? (
        <Statistics {...statistics} />
      ) : (
        <Text role="alert" style={styles.error}>
          Error getting statistics
        </Text>
      )}
    </BaseStyle>
  )
}

type Counts<Name extends string> = Partial<Record<Name, number>>

type StatisticsReply = ServerReply &
  Counts<(typeof counters)[number][1]> & {
    categoryStatistics?: Record<string, Counts<(typeof categoryCounters)[number][1]>>
  }

/** Loads the statistics at each visit. Leaving the screen cancels the request. */
const useStatistics = () => {
  const [statistics, setStatistics] = useState<StatisticsReply>()
  const [isLoading, setIsLoading] = useState(true)

  useEffect(() => {
    const visit = new AbortController()
    askServer<StatisticsReply>(endpointSchema.admin.getStatistics, {
      omitsContentType: true,
      signal: visit.signal,
    })
      .catch(() => undefined)
      .then(reply => {
        if (visit.signal.aborted) return
        setStatistics(reply)
        setIsLoading(false)
      })
    return () => visit.abort()
  }, [])

  return { statistics, isLoading }
}

function Statistics({ categoryStatistics = {}, ...counts }: StatisticsReply) {
  const scans = useAppSelector(state => state.scanRange)
  const { range, onChange } = useDateRange(useAction(getScanStatisticsRangeAction.request))

  return (
    <>
      <ScrollView contentContainerStyle={styles.rows}>
        {counters.map(([title, counter]) => (
          <ScanItem key={counter} title={title} amount={counts[counter]} />
        ))}
        <ScanItem
          title="Number of Scans in Date Range"
          amount={scans.total}
          isAccented
          isLoading={scans.isFetching}
        />
        <Text role="heading" style={styles.heading}>
          Categories Statistic:
        </Text>
        {Object.entries(categoryStatistics).map(([category, categoryCounts]) => (
          <Category key={category} title={categoriesMap[category]}>
            {categoryCounters.map(([title, counter]) => (
              <ScanItem key={counter} title={title} amount={categoryCounts[counter]} />
            ))}
          </Category>
        ))}
      </ScrollView>
      <DateRangePicker range={range} onChange={onChange} />
    </>
  )
}

const Category = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View>
    <Text role="heading" style={styles.category}>
      {title}
    </Text>
    <View style={styles.rule} />
    {children}
  </View>
)

interface ScanItemProps {
  title: string
  amount?: number
  isAccented?: boolean
  isLoading?: boolean
}

const ScanItem = ({ title, amount = 0, isAccented, isLoading }: ScanItemProps) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {isLoading ? (
      <ActivityIndicator size="small" color="gray" accessibilityLabel="Loading" />
    ) : (
      <Text style={[styles.amount, isAccented && styles.accented]}>{prettifyAmount(amount)}</Text>
    )}
  </View>
)

const counters = [
  ['Number of items Pending Approval', 'totalPendingApproval'],
  ['Number of items Tovin Approved', 'totalApproved'],
  ['Number of items Almost Tovin Approved', 'totalAlmostApproved'],
  ['Number of items Not Tovin Approved', 'totalNotApproved'],
  ['Number of items with missing ingredients', 'totalIngredientsNull'],
  ['Number of items with missing images', 'totalLargeImageNullIngredientImageNull'],
  ['Number of items with scan count > 0', 'totalScan'],
  ['Total number of items', 'total'],
  ['Scan count > 0 and Pending Review', 'totalScanPendingApproval'],
  ['Scan count > 0 and Missing Ingredients', 'totalScanIngredientsNull'],
  ['Scan count > 0 and missing image (large)', 'totalScanLargeImageNull'],
  ['Total Number of Scans', 'sumScanCounterGreaterZero'],
  ['Total Number of Emails iOS', 'totalEmailsIos'],
  ['Total Number of Emails Android', 'totalEmailsAndroid'],
  ['Verified Emails iOS', 'totalVerificationsIos'],
  ['Verified Emails Android', 'totalVerificationsAndroid'],
] as const

const categoriesMap: Partial<Record<string, string>> = {
  supplements: 'Supplements',
  foodDrink: 'Food & Drink',
  household: 'Household',
  miscellaneous: 'Miscellaneous',
  oralHygiene: 'Oral Hygiene',
  personalCare: 'Personal Care',
  petFood: 'Pet food',
}

const categoryCounters = [
  ['Approved', 'approved'],
  ['Not Approved', 'notApproved'],
  ['Under Review', 'underReview'],
  ['Almost Approved', 'almostApproved'],
  ['Missing Image', 'missingImage'],
  ['Missing Ingredients', 'missingIngredients'],
  ['Missing Ingredient Image', 'missingIngredientImage'],
] as const

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0 },
  error: { margin: 'auto', fontSize: Fonts.size.h5, color: Colors.red },
  rows: { padding: 16 },
  heading: { marginTop: 30, marginBottom: 10, fontSize: Fonts.size.input, fontWeight: Fonts.weight.bold },
  category: { marginVertical: 20, fontWeight: Fonts.weight.bold },
  rule: { height: 2, borderRadius: 2, backgroundColor: Colors.underReview, opacity: 0.36 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.primaryBorder,
  },
  title: { flex: 1 },
  amount: { fontWeight: Fonts.weight.bold },
  accented: { color: Colors.accent },
})
