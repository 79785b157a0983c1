import { RefreshControl, type RefreshControlProps } from 'react-native'
import { Colors } from '#/app/theme'

export type PullToRefreshProps = Pick<
  RefreshControlProps,
  'refreshing' | 'onRefresh' | 'progressViewOffset' | 'tintColor'
>

/** Given to a scroll view or list as its `refreshControl`; the list adds props of its own. */
export function PullToRefresh({ tintColor = Colors.accent, ...props }: PullToRefreshProps) {
  return <RefreshControl {...props} tintColor={tintColor} colors={[tintColor]} />
}
