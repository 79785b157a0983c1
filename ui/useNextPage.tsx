import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { nextPageRequest, type Paging } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import { Button } from './Button'
import { Loader } from './Loader'

/**
 * Loads the next page of a list: by `loadMore`, or by itself where people have nothing to scroll for it. `foot` goes
 * below the items, with a loader or "Try again".
 */
export const useNextPage = (paging: Partial<Paging>, load: (request: PageRequest) => void) => {
  const next = nextPageRequest(paging)
  const [askedPage, setAskedPage] = useState<number>()
  const loadMore = () => {
    if (!next) return
    setAskedPage(next.page)
    load(next)
  }

  const loadDue = useEffectEvent(loadMore)
  const isDue = Boolean(next && paging.isNextDue && !paging.errorCounter)
  useEffect(() => {
    if (isDue) loadDue()
  }, [isDue])

  /** Too many failures have ended the list, so it can only start over. */
  const isStopped = Boolean(paging.isFinished && paging.errorCounter)
  const isStartingOver = isStopped && paging.isRefreshing
  const hasFailed = paging.errorCounter !== 0 && next && next.page === askedPage
  const canTryAgain = isStopped ? !isStartingOver : hasFailed

  return {
    loadMore,
    foot:
      paging.isFinished && !isStopped ? null : (
        <View style={styles.foot}>
          <Loader size="small" isFetching={paging.isMoreFetching || isStartingOver} />
          {canTryAgain && (
            <Button link onPress={isStopped ? () => load({ isRefreshing: true }) : loadMore}>
              Try again
            </Button>
          )}
        </View>
      ),
  }
}

const styles = StyleSheet.create({
  foot: { height: 40, justifyContent: 'center' },
})
