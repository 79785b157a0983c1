import { createShownValue } from '#/app/platform/shownValue'

/** The only field whose text is edited beside its photo, or will be once there is a photo. */
export const openField = createShownValue<string | undefined>(undefined)

/** Whether the dialog for it covers the screen. Dialogs that open by themselves wait until it is closed. */
export const isTextDialogUp = createShownValue(false)
