import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { nextPageRequest, type Paging } from '#/app/store/pagedList'
import type { PageRequest } from '#/app/store/pagedSteps'
import { Button } from './Button'
import { Loader } from './Loader'

/** The end of a paged list: what asks for the next page, and a foot that shows it on its way or tries again. */
export const useNextPage = (paging: Partial<Paging>, load: (request: PageRequest) => void) => {
  const next = nextPageRequest(paging)
  const [askedPage, setAskedPage] = useState<number>()
  const loadMore = () => {
    if (!next) return
    setAskedPage(next.page)
    load(next)
  }

  /** Failures have closed the list, so only its start can be asked for. */
  const isStopped = Boolean(paging.isFinished && paging.errorCounter)
  const isStartingOver = isStopped && paging.isRefreshing
  const canTryAgain = isStopped ? !isStartingOver : next && next.page === askedPage

  return {
    next,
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
