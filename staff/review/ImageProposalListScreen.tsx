import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { ProposalListScreen } from '#/staff/kit/lists/ProposalListScreen'
import { imageProposalsActions } from './imageProposals'

export function ImageProposalListScreen() {
  const navigation = useAppNavigation<'ImageProposalList'>()
  return (
    <ProposalListScreen
      queue={useAppSelector(rootSelectors.getImageProposals)}
      load={useAction(imageProposalsActions.request)}
      open={product => navigation.navigate('ImageProposalDetails', product)}
    />
  )
}
