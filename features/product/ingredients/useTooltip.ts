import { type RefObject, useCallback, useState } from 'react'
import type { View } from 'react-native'
import { IngredientsStatus } from '#/app/statuses'
import { Colors } from '#/app/theme'

export type OpenTooltip = (
  element: RefObject<View | null>,
  title?: string,
  description?: string,
  status?: IngredientsStatus,
  hasAllergen?: boolean,
) => void

const backgrounds: Record<IngredientsStatus, string> = {
  [IngredientsStatus.isApproved]: Colors.accent,
  [IngredientsStatus.notDudovAdizivad]: Colors.error,
  [IngredientsStatus.notIdeal]: Colors.yellow,
  [IngredientsStatus.underReview]: Colors.title,
}

const nothing = {
  tooltipTitle: '',
  tooltipDescription: '',
  hasAllergen: false,
  background: Colors.title as string | undefined,
  /** Where the pressed element lies in the window. */
  dimensions: { xOffset: 0, yOffset: 0, elementWidth: 0, elementHeight: 0 },
}

/** The one bubble of a screen, which explains the ingredient that was pressed. */
export const useTooltip = () => {
  const [isTooltipOpen, setIsOpen] = useState(false)
  const [content, setContent] = useState(nothing)

  const handleOpenTooltip = useCallback<OpenTooltip>(
    (element, title = '', description = '', status, hasAllergen = false) => {
      if (!title && !description && !hasAllergen) return
      element.current?.measure((_x, _y, width, height, pageX, pageY) => {
        setContent(({ background }) => ({
          tooltipTitle: title,
          tooltipDescription: description,
          hasAllergen,
          background: status ? backgrounds[status] : background,
          dimensions: { xOffset: pageX, yOffset: pageY, elementWidth: width, elementHeight: height },
        }))
        setIsOpen(true)
      })
    },
    [],
  )
  const onTooltipClose = useCallback(() => setIsOpen(false), [])

  return { ...content, isTooltipOpen, handleOpenTooltip, onTooltipClose }
}
