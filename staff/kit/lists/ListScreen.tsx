import { type ComponentProps, type ReactElement, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { GENERAL_FAILURE } from '#/app/api/replies'
import { nextPageRequest } from '#/app/store/pagedList'
import { Colors } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
import { Button } from '#/ui/Button'
import { Loader } from '#/ui/Loader'
import { PagedList } from '#/ui/PagedList'
import { NoResults } from '#/ui/placeholders'
import { TotalProducts } from './TotalProducts'

type Listed<Item> = Pick<
  ComponentProps<typeof PagedList<Item>>,
  'items' | 'paging' | 'load' | 'renderItem' | 'columns' | 'contentStyle' | 'hasFields' | 'ref'
>

interface Props<Item> extends Listed<Item> {
  /** Stands above the list, with the no-connection banner. */
  header?: ReactElement
  /** Stands below the list. */
  footer?: ReactElement
  /** When opening the screen loads the first page. A sign-in has asked for the lists that load nothing here. */
  opening?: 'ifEmpty' | 'always' | 'never'
  emptyText?: string
  /** After a failed page nothing but a load from the start goes on. */
  stopsAtFailure?: boolean
  /** Floats over the end of the list. */
  total?: number
  /** Something is at work with what is listed: nothing in the list can be pressed. */
  isBusy?: boolean
}

/** What waits for the staff, page by page, under a header that may search, sort and narrow it. */
export function ListScreen<Item>({
  header,
  footer,
  opening = 'ifEmpty',
  emptyText,
  stopsAtFailure = false,
  total,
  isBusy = false,
  paging,
  load,
  contentStyle,
  ...list
}: Props<Item>) {
  const open = useEffectEvent(() => {
    // The list itself begins anew once decisions have emptied it.
    if (nextPageRequest(paging)?.isInitialFetching) return
    const isUnderWay = paging.isInitialFetching || paging.isSearching || paging.isRefreshing
    const isNeeded = list.items.length === 0 && !isUnderWay
    if (isNeeded || opening === 'always') load({ isInitialFetching: true })
  })
  useEffect(() => {
    if (opening !== 'never') open()
  }, [opening])

  const isStopped = stopsAtFailure && Boolean(paging.errorCounter)

  return (
    <BaseStyle shouldShowNoConnectionModal={!header} style={styles.screen}>
      {header}
      <View style={styles.body}>
        <PagedList
          {...list}
          load={load}
          paging={isStopped ? { ...paging, isFinished: true } : paging}
          empty={<NoResults subTitle={emptyText} />}
          failed={
            <View>
              <NoResults subTitle={`${GENERAL_FAILURE}. Try refresh page`} />
              <Button link onPress={() => load({ isInitialFetching: true })} style={styles.retry}>
                Try again
              </Button>
            </View>
          }
          contentStyle={[styles.list, total !== undefined && styles.aboveTotal, contentStyle]}
        />
        <TotalProducts total={total} />
        <Loader global isFetching={isBusy} customStyles={styles.veil} />
      </View>
      {footer}
    </BaseStyle>
  )
}

const styles = StyleSheet.create({
  screen: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: Colors.lightDarkBgColor },
  body: { flex: 1 },
  list: { paddingTop: 16 },
  aboveTotal: { paddingBottom: 86 },
  retry: { marginTop: 16 },
  veil: { backgroundColor: 'rgba(248, 248, 248, 0.7)' },
})
