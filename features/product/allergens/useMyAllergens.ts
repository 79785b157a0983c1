import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { apiClient, Methods } from '#/app/api/apiClient'
import { endpointSchema, queryOf } from '#/app/api/endpointSchema'
import { headerRestJson } from '#/app/api/headers'
import { GENERAL_FAILURE, type ServerReply, succeeded } from '#/app/api/replies'
import type { Id } from '#/app/ids'
import { logEvent } from '#/app/platform/analytics'
import { showToast } from '#/app/platform/toast'
import { getRefreshTokenActions } from '#/app/session/auth'
import { rootSelectors } from '#/app/store/selectors'
import { useAppDispatch, useAppSelector } from '#/app/store/useAppSelector'
import { Colors } from '#/app/theme'
import { toastForThisUser } from '#/features/lists/toastConfig'
import { ingredientsRequest } from '#/features/product/guide/guideIngredients'
import { allergensSaved } from './allergenSaves'

export interface PersonalAllergen {
  id: Id
  displayName?: string
  /** Whether the user is warned of it. */
  chosenByUser: boolean
}

interface AllergensReply extends ServerReply {
  allergens?: PersonalAllergen[]
}

const endpoint = endpointSchema.profile.personalAllergens

/** A page size that covers all allergens. */
const ALL = 1000

/** Puts a toast above the button that was pressed. */
const place = { yOffset: -70 }
const refusal = { ...place, backgroundColor: Colors.error4, textColor: Colors.error }

const idsOfChosen = (allergens: PersonalAllergen[]) =>
  new Set(allergens.filter(({ chosenByUser }) => chosenByUser).map(({ id }) => id))

/** The allergens as the server has them, and the user's ticks, which a refused save leaves as they are. */
export const useMyAllergens = () => {
  const dispatch = useAppDispatch()
  const { ingredients, term, categoriesIds } = useAppSelector(rootSelectors.getIngredients)
  const [allergens, setAllergens] = useState<PersonalAllergen[]>([])
  const [chosenIds, setChosenIds] = useState<ReadonlySet<Id>>(new Set())
  const [isBusy, setIsBusy] = useState(true)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const saves = useRef(0)

  const take = (answer: PersonalAllergen[] = []) => {
    setAllergens(answer)
    setChosenIds(idsOfChosen(answer))
  }

  const load = async () => {
    const savesBefore = saves.current
    const tell = toastForThisUser()
    try {
      const all = endpoint.withParams(queryOf({ size: ALL }))
      const reply = await apiClient.call<AllergensReply>(all, await headerRestJson())
      // An answer from before a save is out of date.
      if (succeeded(reply) && savesBefore === saves.current) take(reply.allergens)
    } catch {
      tell(`${GENERAL_FAILURE}!`, place)
    }
  }

  const start = useEffectEvent(async () => {
    await load()
    setIsBusy(false)
  })
  useEffect(() => void start(), [])

  const refresh = async () => {
    setIsRefreshing(true)
    await load()
    setIsRefreshing(false)
  }

  const tick = (id: Id, isChosen: boolean) => {
    const ids = new Set(chosenIds)
    if (isChosen) ids.add(id)
    else ids.delete(id)
    setChosenIds(ids)
  }

  const send = async (allergensIds: Id[]) => {
    const request = await headerRestJson(Methods.POST)
    const reply = await apiClient.call<AllergensReply>(endpoint, {
      ...request,
      body: JSON.stringify({ allergensIds }),
    })
    if (!succeeded(reply)) {
      showToast(`${GENERAL_FAILURE}!`, refusal)
      return
    }
    dispatch(getRefreshTokenActions.request())
    dispatch(allergensSaved())
    // An open ingredient guide marks the user's allergens, so it is loaded again.
    if (ingredients.length > 0) dispatch(ingredientsRequest({ isRefreshing: true, term, categoriesIds }))
    take(reply.allergens)
    showToast('Allergens were saved successfully!', { ...place, backgroundColor: Colors.pollsPrimary })
  }

  const save = async () => {
    if (allergens.every(({ id, chosenByUser }) => chosenByUser === chosenIds.has(id))) {
      showToast('Please change one or more allergens!', refusal)
      return
    }
    const ids = allergens.map(({ id }) => id).filter(id => chosenIds.has(id))
    logEvent('allergens_selected', { allergensList: JSON.stringify(ids), timestamp: new Date().toString() })
    saves.current += 1
    setIsBusy(true)
    const tell = toastForThisUser()
    await send(ids).catch(() => tell(`${GENERAL_FAILURE}!`, place))
    setIsBusy(false)
  }

  return { allergens, chosenIds, isBusy, isRefreshing, refresh, tick, save }
}
