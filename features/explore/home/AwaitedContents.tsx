import { useKeepLoaded } from '#/app/navigation/useKeepLoaded'
import { useAppSelector } from '#/app/store/useAppSelector'
import { Failure } from '#/ui/Failure'
import { Loader } from '#/ui/Loader'
import { outcomeOf } from './contents'
import { useLoadContents } from './useLoadContents'

/** Stands on the home, and on other screens, where they lack what comes with the home's contents. */
export function AwaitedContents() {
  const outcome = useAppSelector(outcomeOf)
  const load = useLoadContents()
  useKeepLoaded(outcome !== undefined, load, 'ifMissing')
  return outcome === 'failed' ? <Failure retry={load} /> : <Loader />
}
