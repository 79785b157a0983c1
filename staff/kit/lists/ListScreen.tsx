import { type ComponentProps, type ReactElement, type ReactNode, useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { GENERAL_FAILURE } from '#/app/api/replies'
import { Colors } from '#/app/theme'
import { BaseStyle } from '#/ui/BaseStyle'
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
  /** Scrolls with the items, above them. */
  top?: ReactNode
  /** Stands below the list. */
  footer?: ReactElement
  /** When opening the screen loads the first page. Lists with "never" are loaded at the sign-in. */
  opening?: 'ifEmpty' | 'always' | 'never'
  emptyText?: string
  /** After a failed page, the list can only be loaded from the start. */
  stopsAtFailure?: boolean
  /** Floats over the end of the list. */
  total?: number
  /** A loader covers the list, and nothing in it can be pressed. */
  isBusy?: boolean
}

/** A list of what waits for the staff, page by page, under a header that may search, sort and filter it. */
export function ListScreen<Item>({
  header,
  top,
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
          header={<View>{top}</View>}
          load={load}
          paging={isStopped ? { ...paging, isFinished: true } : paging}
          empty={<NoResults subTitle={emptyText} />}
          failureText={`${GENERAL_FAILURE}. Try refresh page`}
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
  veil: { backgroundColor: 'rgba(248, 248, 248, 0.7)' },
})
