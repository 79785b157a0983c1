import { windowMetrics } from '#/app/platform/views/windowMetrics'

/** The app stays upright, so its height at the start stays right. */
export const WINDOW_HEIGHT = windowMetrics.frame.height

/** The frame in which people place a barcode. */
export const scannerWidth = 260
export const scannerHeight = 170
export const scannerBorderRadius = 8

export const headerPaddingTop = 50
const headerButtonsHeight = 74
/** Where the buttons above the camera's picture end. */
export const HEADER_BOTTOM = headerPaddingTop + headerButtonsHeight
const SPACE_ABOVE_FRAME = 26

/** Height of the scanner's sheets when they first come to rest. */
export const INITIAL_POSITION_FROM_BOTTOM = Math.min(600, WINDOW_HEIGHT < 800 ? 500 : 0.68 * WINDOW_HEIGHT)
/** The top edge of such a sheet, in points below that of the window. */
export const BOTTOM_SHEET_PREOPEN_POSITION = WINDOW_HEIGHT - INITIAL_POSITION_FROM_BOTTOM

/** How far camera and frame move, so that the frame stays in view above a sheet. */
export const SCANNER_FRAME_Y_OFFSET = -(
  WINDOW_HEIGHT / 2 -
  scannerHeight / 2 -
  HEADER_BOTTOM -
  SPACE_ABOVE_FRAME
)

/** Heights at which a scanner's sheet rests. A window too low for two has one. */
export const sheetSnapPoints =
  WINDOW_HEIGHT > INITIAL_POSITION_FROM_BOTTOM
    ? [INITIAL_POSITION_FROM_BOTTOM, WINDOW_HEIGHT]
    : [WINDOW_HEIGHT]
