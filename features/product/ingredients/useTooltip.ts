import { type RefObject, useState } from 'react'
import type { View } from 'react-native'
import type { IngredientsStatus } from '#/app/statuses'

export type OpenTooltip = (
  element: RefObject<View | null>,
  title?: string,
  description?: string,
  status?: IngredientsStatus,
  hasAllergen?: boolean,
) => void

/** The one bubble of a screen, which explains the ingredient that was pressed. */
export const useTooltip = () => {
  const [isTooltipOpen, setIsOpen] = useState(false)
  const handleOpenTooltip: OpenTooltip = () => setIsOpen(true)
  return {
    handleOpenTooltip,
    isTooltipOpen,
    onTooltipClose: () => setIsOpen(false),
    dimensions: { xOffset: 0, yOffset: 0, elementWidth: 0, elementHeight: 0 },
    tooltipTitle: '',
    tooltipDescription: '',
    hasAllergen: false,
    background: undefined as string | undefined,
  }
}
