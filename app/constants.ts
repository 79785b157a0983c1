import { Dimensions } from 'react-native'
import { settings } from './platform/settings'

const listOf = (setting: string) => setting.split(',').filter(Boolean)

/** Failures in a row after which a list stops asking for more. */
export const MAX_REQUEST_ATTEMPT = 5
/** The shortest text that a search field sends. */
export const SEARCH_AGGREGATION_MIN_LENGTH = 3
export const RELATED_PRODUCTS_LIMIT = 20
/** Minutes that the device's clock is ahead of UTC. */
export const TIME_OFFSET = -new Date().getTimezoneOffset()

export const REST_IMAGE_TYPE = 'image/png'
export const DEFAULT_IMAGE_NAME = 'image.png'

/** Origins of the picture server. The cacheless twins serve staff, who must see a new picture at once. */
export const IMAGE_DOMAIN = {
  PROD: settings.IMAGE_DOMAIN_PROD,
  TEST: settings.IMAGE_DOMAIN_TEST,
  PROD_CACHELESS: settings.IMAGE_DOMAIN_PROD_CACHELESS,
  TEST_CACHELESS: settings.IMAGE_DOMAIN_TEST_CACHELESS,
}

export const DEFAULT_CATEGORY = {
  id: '100088',
  description: '',
  name: 'Food & Drink',
  image: `${IMAGE_DOMAIN.PROD}/images/categories/food-and-drinks.png`,
}

/** The categories that the app knows by name, because it treats their products in a way of their own. */
export const CATEGORY_IDS = {
  Water: '100025',
  'Honey & Syrup': '100029',
  'Oils & Vinegars': '100032',
  'Alcoholic Beverages': '100075',
  Supplements: '100078',
  'Oral Hygiene': '100080',
  Miscellaneous: '100081',
  'Pet Food': '100085',
  'Personal Care': '100086',
  Household: '100087',
}

export interface SortPickerItem {
  label: string
  value: string
}
export const sortPickerData: readonly SortPickerItem[] = [
  { label: 'Scan Count', value: 'scan' },
  { label: 'Scan Date', value: 'date' },
  { label: 'Scan Date & Count', value: 'scan_date_count' },
]

export const ICON_SIZE = { S: 24, M: 32, L: 40 }
export const WINDOW_WIDTH = Dimensions.get('window').width
export const GRADIENT_HEADER_HEIGHT = 70
export const SVG_BOTTOM_BAR_WIDTH = 393
export const SVG_BOTTOM_BAR_HEIGHT = 65
export const BOTTOM_BAR_SHADOW_HEIGHT = 30

export const SUPPORT_EMAIL = settings.SUPPORT_EMAIL
/** Accounts whose scanner sends its diagnostic events. */
export const EVENT_WHITE_LIST = listOf(settings.EVENT_WHITE_LIST)
/** Accounts whose scanner reports how its camera starts. Each list has its own event. */
export const CAMERA_DEBUG_ANDROID_USERS = listOf(settings.CAMERA_DEBUG_ANDROID_USERS)
export const CAMERA_DEBUG_IPHONE_USERS = listOf(settings.CAMERA_DEBUG_IPHONE_USERS)
