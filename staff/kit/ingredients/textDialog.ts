import { createShownValue } from '#/app/platform/shownValue'

/** The field whose text is edited beside its photo, or will be once there is one. No two are. */
export const openField = createShownValue<string | undefined>(undefined)

/** Whether such a dialog covers the screen. A dialog that comes up by itself waits until people are done. */
export const isTextDialogUp = createShownValue(false)
