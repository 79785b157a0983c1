import { useAppNavigation } from '#/app/navigation/useAppNavigation'
import { rootSelectors } from '#/app/store/selectors'
import { useAction } from '#/app/store/useAction'
import { useAppSelector } from '#/app/store/useAppSelector'
import { ProposalListScreen } from '#/staff/kit/lists/ProposalListScreen'
import { imageProposalsDataEntryActions } from './imageProposals'

export function ImageProposalListScreen() {
  const navigation = useAppNavigation<'ImageProposalListDataEntry'>()
  return (
    <ProposalListScreen
      queue={useAppSelector(rootSelectors.getImageProposalsDataEntry)}
      load={useAction(imageProposalsDataEntryActions.request)}
      open={product => navigation.navigate('ImageProposalDetailsDataEntry', product)}
    />
  )
}
