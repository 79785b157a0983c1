import {
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_MODAL_TOGGLE,
  EDIT_ITEMS_WITH_EMPTY_PROPERTIES_MODAL_TOGGLE_DE,
} from '#/app/store/actionTypes'
import { actionCreator } from '#/app/store/buildAction'

const asFlag = (isVisible: boolean) => ({ isVisible })

/** The dialog after a save in the editor of items with empty properties. */
export const toggleEditItemsModal = actionCreator(EDIT_ITEMS_WITH_EMPTY_PROPERTIES_MODAL_TOGGLE, asFlag)
/** The same in the data-entry staff's copy of that list. */
export const toggleEditItemsModalDE = actionCreator(EDIT_ITEMS_WITH_EMPTY_PROPERTIES_MODAL_TOGGLE_DE, asFlag)
