import type { IngredientsStatus, TovinStatusReview, UserRoles } from '#/app/statuses'

export type Role = (typeof UserRoles)[keyof typeof UserRoles]

export interface User {
  id: number
  roles: Role[]
  firstname: string | null
  lastname: string | null
  /** Guests have none. */
  email?: string
  zipcode: string | null
  birthDate: string | null
  gender: string | null
  phoneNumber: string | null
  password?: string
  /** How a user without a password is known: "guest:", "google:" or "apple:" and a name. */
  outsideId?: string
  isEmailVerified: boolean
  isSuperScanner: boolean
  answers: OnboardingAnswer[]
  allergenIds: string[]
  /** Products that the user has looked up by barcode, the latest first. */
  scannedIds: string[]
  /** Device of the last sign-in, or null before the first. */
  deviceType: 'ios' | 'android' | null
  /** Phones that receive push messages for this user. */
  deviceTokens: string[]
}

export interface ShoppingList {
  id: number
  ownerId: number
  name: string
  listType: 'favorite' | 'custom'
  productIds: string[]
}

export interface OnboardingQuestion {
  id: number
  type: 'custom' | 'allergen' | 'store'
  text: string
  columnsNumber: number
  isEnabled: boolean
  /** Questions about allergens and stores offer those of the catalogue first. */
  options: { id: number; optionText: string }[]
  /** How often each answer was chosen before this backend ran, by its id. */
  earlierVotes: Record<string, number>
}

export interface OnboardingAnswer {
  id: number
  type: OnboardingQuestion['type']
  options: { id: string }[]
}

export interface Category {
  id: string
  name: string
  /** File name of its picture. */
  picture: string
  parentId: string | null
  buyDescription: string
  avoidDescription: string
}

/** Where the server has a picture: "brands/139022" is drawn, "uploads/700001" was sent by staff. Or '' for none. */
export type Picture = string

export interface Brand {
  id: string
  name: string
  description: string
  picture: Picture
  approvalStatus: TovinStatusReview
  isPriority: boolean
  priorityTags: string[]
  /** Stands on the list of featured brands, which shows it to shoppers only if it is enabled too. */
  isFeatured: boolean
  isFeaturedEnabled: boolean
  relatedBrandIds: string[]
}

export interface Store {
  id: string
  name: string
}

/** What staff think of an ingredient in products of one category. */
export interface Verdict {
  categoryId: string
  approvalStatus: IngredientsStatus
  description: string
  isPattern: boolean
  antiPattern: string
  allergenAntiPattern: string
  /** The ingredient counts for a product's status only if one of these two is set. */
  useInTaAlgorithm: boolean
  usePatriallyInTaAlgorithm: boolean
}

export interface Ingredient {
  id: string
  /** "<*>" in it stands for any words. */
  name: string
  displayName: string
  verdicts: Verdict[]
}

export interface Allergen {
  id: string
  displayName: string
  description: string
  ingredientIds: string[]
}

/** A file, or the words on a photo that the server draws, or '' for none. */
export type Photo = Blob | string

export interface Product {
  id: string
  upc: string
  name: string
  description: string
  approvalStatus: TovinStatusReview
  /** Its ingredients gave it the status, and staff have not decided on it since. */
  isJudgedByIngredients: boolean
  approvalStatusException: string
  brandId: string
  categoryId: string
  storeIds: string[]
  photo: Photo
  /** Photo of the list of ingredients. */
  ingredientPhoto: Photo
  ingredients: string
  activeIngredients: string
  inactiveIngredients: string
  containsClause: string
  claims: string
  labels: string
  /** Whether the maker's own shop sells it. Staff may know the address before it does. */
  isSellable: boolean
  shopLink: string
  /** Where the online retailer has it. Staff may know the address before it is offered there. */
  retailerLink: string
  isAtRetailer: boolean
  /** Stars by user id. */
  ratings: Record<number, number>
  scanCounter: number
  /** In milliseconds, as `Date.now` counts. */
  lastScanDate: number
  /** Data entry has put it aside. */
  isSkipped: boolean
  /** Staff doubt its status. */
  isQuestionable: boolean
  /** Staff have agreed that its status may contradict its ingredients. */
  isExceptional: boolean
  /** Who saved it and when, the latest first. */
  edits: Deed[]
  /** The promoted data entry user who decided on it last. */
  approverId: number | null
  /** Approval by promoted data entry, until somebody has checked it. */
  approval: Deed | null
  /** Who of data entry made the product from a shopper's photos, and when. */
  creation: Deed | null
}

/** What one of the staff has done to a product, and when, in milliseconds. */
export interface Deed {
  userId: number
  date: number
}

/** A product as another company's database knows it. */
export interface OutsideProduct {
  upc: string
  name: string
  brandName: string
  ingredients: string
  /** When it was last asked for, in milliseconds. */
  lookupDate: number | null
}

/** A shopping list that staff put together. */
export interface CuratedList {
  id: number
  name: string
  picture: Picture
  isActive: boolean
  orderLink: string
  isOrderLinkActive: boolean
  retailerId: number | null
  productIds: string[]
}

/** A shop that the delivery service works with. */
export interface Retailer {
  id: number
  name: string
}

/** A list in the guide of a store, for the products of some shelves. */
export interface Sublist extends CuratedList {
  shelfIds: string[]
}

/** Curated lists for one store. */
export interface StoreGuide {
  id: number
  name: string
  picture: Picture
  isActive: boolean
  /** Empty for a guide that staff have made. */
  storeId: string
  retailerId: number | null
  /** Products without a category stand on none of the sublists yet. */
  productIds: string[]
  sublists: Sublist[]
}

/** A video of the reviewer about a store or a category. */
export interface Video {
  id: string
  /** Name of a store or a shelf. */
  about: string
  title: string
}

export interface Promotion {
  id: number
  name: string
  description: string
  picture: Picture
  background: Picture
  link: string
  buttonText: string
  promoCode: string
  isPromoNeeded: boolean
  sponsorshipInfo: string
  isEnabled: boolean
  isSavorinePromo: boolean
}

export interface Spotlight {
  brandId: string
  /** Without a picture, the deal shows what the brand makes. */
  picture: Picture
  relatedBrandIds: string[]
  promoDetail: string
  detailPagePromoDetail: string
  promoCode: string
  buttonText: string
  detailPageButtonText: string
  buttonUrl: string
  description: string
  expirationDetail: string
  isSpotlightEnabled: boolean
  isPromoNeeded: boolean
}

export interface Poll {
  id: number
  questionText: string
  type: 'single_choice' | 'multiple_choice'
  isEnabled: boolean
  options: { id: number; optionText: string }[]
  /** Chosen options by user id. */
  votes: Record<number, number[]>
}

/** Photos of a product that the catalogue lacks. */
export interface ProductRequest {
  id: number
  userId: number
  upc: string
  categoryId: string
  isSkipped: boolean
  productPhoto?: Photo
  ingredientPhoto?: Photo
}

/** New photos of a product that the catalogue has. */
export interface ImageProposal {
  id: number
  userId: number
  productId: string
  productPhoto?: Photo
  ingredientPhoto?: Photo
}

export interface ReportedIssue {
  id: number
  userId: number
  productId: string
  issues: string[]
  comment: string
  productPhoto?: Photo
  ingredientPhoto?: Photo
}
