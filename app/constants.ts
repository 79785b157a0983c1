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
export const DEFAULT_INGREDIENT_IMAGE_NAME = 'ingredient-image.png'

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

/** A product of these categories leaves its staff queue when it is saved. */
export const IGNORED_CATEGORIES_IDS = [
  '100014',
  '100075',
  '100078',
  '100080',
  '100081',
  '100085',
  '100086',
  '100087',
]
export const IGNORED_CATEGORIES_IDS_FOR_TA_WITH_ONE_INGREDIENT = ['100025', '100029', '100032']
/** Only products of these categories tell active from inactive ingredients. */
export const ALLOWED_ACTIVE_INACTIVE_INGREDIENTS_CATEGORIES = [
  '100078',
  '100080',
  '100085',
  '100086',
  '100087',
]
/** Brand names and their ids. Nobody reports an issue with the maker's own products. */
export const RESTRICTED_ISSUE_REPORT_BRANDS = { Savorine: '139022' }
/** Ingredient texts that are shown as they are. */
export const RESTRICTED_INGREDIENTS = ['none']
/** What the ingredient recognition answers when it found nothing. */
export const IGNORED_AI_VALUES = {
  ingredients: 'Ingredients not found',
  containsClause: 'Contains clause not found',
  activeIngredients: 'Active ingredients not found',
  inactiveIngredients: 'Inactive ingredients not found',
}
export const QUESTION_TYPES = { CUSTOM: 'custom', ALLERGEN: 'allergen', STORE: 'store' } as const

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
