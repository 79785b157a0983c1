import { useState } from 'react'
import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { promotionsRequest } from '#/features/explore/promotions/promotions'
import { ask } from '#/staff/kit/ask'
import { useDecisions } from '#/staff/kit/editor/useDecisions'
import { endpointByRole } from '#/staff/kit/endpointByRole'
import { tellBriefly, tellMessages } from '#/staff/kit/failures'
import { type PromotionDraft, promotionForm } from './promotionForm'

/** What staff can do with an offer, and where they go from there. */
export const usePromotion = (draft: PromotionDraft, beginAnother: () => void) => {
  const { id, name } = draft
  const navigation = useAppNavigation<'EditPromotion'>()
  const dispatch = useAppDispatch()
  const profile = useAppSelector(rootSelectors.getProfile)
  const { once, send, isBusy, isDone, goOn } = useDecisions(undefined, name)
  const [outcome, setOutcome] = useState('')

  const endpointTo = (action: 'create' | 'update' | 'delete') =>
    endpointByRole(profile, `promotion/${action}`, 'admin', 'promoteddataentry')

  const save = once(async () => {
    setOutcome(id === undefined ? 'added' : 'updated')
    const isSaved = await send({
      endpoint: endpointTo(id === undefined ? 'create' : 'update'),
      form: () => promotionForm(draft),
      tell: tellMessages,
    })
    if (isSaved) dispatch(promotionsRequest({ all: true }))
  })

  const remove = once(async () => {
    if (!(await confirmRemoval())) return
    setOutcome('removed')
    const isRemoved = await send({
      endpoint: endpointTo('delete'),
      id,
      method: 'DELETE',
      tell: tellBriefly,
    })
    // The staff's list shows all offers, if people have gone back to it.
    if (isRemoved) dispatch(promotionsRequest({ all: !navigation.isFocused() }))
  })

  return {
    isBusy,
    save,
    remove,
    dialog: {
      isVisible: isDone,
      title: `Promotion has been ${outcome}`,
      description: name,
      links: [
        {
          text: 'Add another Promotion',
          onPress: () => {
            goOn()
            beginAnother()
          },
        },
        { text: 'Back to Promotions', onPress: () => navigation.popTo('Promotions') },
      ],
    },
  }
}

const confirmRemoval = () =>
  ask(
    'Are you sure you want to delete promotion?',
    'By selecting "Delete" promotion will be removed.',
    'Delete',
    'destructive',
  )
