import type { useTooltip } from './useTooltip'

interface Props {
  dimensions: ReturnType<typeof useTooltip>['dimensions']
  title: string
  description: string
  hasAllergen: boolean
  visible: boolean
  onClose: () => void
  backgroundColor?: string
}

export const Tooltip = (_props: Props) => null
