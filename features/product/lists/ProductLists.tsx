import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { type ReactNode, type RefObject, useCallback, useState } from 'react'
import { useOnComponentDidMount } from '#/app/lifecycle'
import { rootSelectors } from '#/app/store/selectors'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Metrics } from '#/app/theme'
import { CreateNewList } from '#/features/lists/mylists/CreateNewList'
import { BottomSheetModalComponent } from '#/ui/BottomSheetModalComponent'
import { Loader } from '#/ui/Loader'
import { SelectExistingList } from './SelectExistingList'

const SNAP_POINTS = [Math.min(0.45 * Metrics.screenHeight, 400)]

interface Props {
  productId: string
  productFavoritesModalRef: RefObject<BottomSheetModal | null>
  /** Called each time the sheet opens. */
  onOpen: () => void
  /** Loads the lists once more. */
  retry: () => void
}

/** The sheet "Add to Lists", which also makes new lists. */
export function ProductLists({ productId, productFavoritesModalRef, onOpen, retry }: Props) {
  const isFetching = useAppSelector(state => rootSelectors.getProductList(state).isFetching)
  const [isCreating, setIsCreating] = useState(false)
  const showLists = useCallback(() => setIsCreating(false), [])

  return (
    <BottomSheetModalComponent
      bottomSheetModalRef={productFavoritesModalRef}
      snapPoints={SNAP_POINTS}
      title={isCreating ? 'Create new list' : 'Add to Lists'}
      onGoBack={isCreating ? showLists : undefined}
      onModalDismiss={showLists}
    >
      <Opened onOpen={onOpen}>
        {isFetching ? (
          <Loader />
        ) : isCreating ? (
          <CreateNewList
            productId={productId}
            handleCloseCreatingNewList={showLists}
            location="pdp"
            bottomSheetModalRef={productFavoritesModalRef}
            withToasts={false}
          />
        ) : (
          <SelectExistingList
            handleCreateNewListButton={() => setIsCreating(true)}
            productId={productId}
            bottomSheetModalRef={productFavoritesModalRef}
            retry={retry}
          />
        )}
      </Opened>
    </BottomSheetModalComponent>
  )
}

/** The content of a sheet exists only while it is open. */
function Opened({ onOpen, children }: { onOpen: () => void; children: ReactNode }) {
  useOnComponentDidMount(onOpen)
  return children
}
