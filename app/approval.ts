import type { ImageSourcePropType } from 'react-native'
import { IngredientsStatus, TovinStatusReview } from './statuses'
import { type Gradient, palette } from './theme/palette'

/** How the app shows a status. Anything else that screens vary by status belongs here, as one more field. */
interface ApprovalLook {
  name: string
  /** In the filters of staff, and for screen readers after an ingredient. */
  shortName: string
  /** Stands over the reasons for the status; null if it never has any. */
  reasonsTitle: string | null
  /** Played when a scan finds such a product. */
  sound?: 'approved' | 'notApproved'
  badge: ImageSourcePropType
  /** Colour of dots and buttons. */
  color: string
  /** Colour of the status when it is written out. */
  textColor: string
  /** Background colour of panels. */
  background: string
  /** Gradient behind a product, from top to bottom. */
  strongGradient: Gradient
  /** Behind white text on the strong gradient, if that is too pale for it. */
  shadowColor?: string
  lightGradient: Gradient
}

/** For statuses that the app names itself. Those from the server go through `approvalLook`. */
export const approvalLooks: Record<TovinStatusReview, ApprovalLook> &
  Record<IngredientsStatus, Partial<ApprovalLook>> = {
  [TovinStatusReview.isApproved]: {
    name: 'Tovin Approved',
    shortName: 'Approved',
    reasonsTitle: 'Exception! Why “Tovin Approved”?',
    sound: 'approved',
    badge: require('./Images/approved-icon.png'),
    color: palette.accent,
    textColor: '#007878',
    background: palette.approvedProductDetailBackground,
    strongGradient: ['#0F9494', '#76DCDC', '#FFFFFF'],
    lightGradient: ['#7DE0E0', '#CEFEFE', '#FFFFFF'],
  },
  [TovinStatusReview.almostApproved]: {
    name: 'Almost Tovin Approved',
    shortName: 'Almost Approved',
    reasonsTitle: 'Why “Almost Tovin Approved”?',
    sound: 'approved',
    badge: require('./Images/almost-approved-icon.png'),
    color: palette.yellow,
    textColor: '#D49800',
    background: palette.almostApprovedProductDetailsBackground,
    strongGradient: ['#F6C000', '#FFDB87', '#FFFFFF'],
    shadowColor: '#4A3000',
    lightGradient: ['#FFE174', '#FFF3D8', '#FFFFFF'],
  },
  [TovinStatusReview.underReview]: {
    name: 'Under Review',
    shortName: 'Under Review',
    reasonsTitle: null,
    badge: require('./Images/under-review-icon.png'),
    color: palette.underReview,
    textColor: '#5B5B5B',
    background: palette.underReviewProductDetailBackground,
    strongGradient: ['#545454', '#C2C2C2', '#FFFFFF'],
    lightGradient: ['#D6D6D6', '#FDFDFD', '#FFFFFF'],
  },
  [TovinStatusReview.notDudovAdizivad]: {
    name: 'Not Tovin Approved',
    shortName: 'Not Approved',
    reasonsTitle: 'Why “Not Tovin Approved”?',
    sound: 'notApproved',
    badge: require('./Images/not-approved-icon.png'),
    color: palette.destructive,
    textColor: '#B70003',
    background: palette.notApprovedProductDetailBackground,
    strongGradient: ['#CD0003', '#FF8787', '#FFFFFF'],
    lightGradient: ['#FFB1B2', '#FFE5E5', '#FFFFFF'],
  },
  /** Only ingredients can have this status. */
  [IngredientsStatus.notIdeal]: {
    shortName: 'Not Ideal',
    badge: require('./Images/almost-approved-icon.png'),
  },
}

/** A status comes from the server as text: one that the app does not know has no look. */
export const approvalLook = (status?: string | null): Partial<ApprovalLook> =>
  Object.hasOwn(approvalLooks, status ?? '') ? approvalLooks[status as keyof typeof approvalLooks] : {}

/** The look with the badge of a product's or an ingredient's status. Without a known one it is that of a review. */
export const badgeLook = (status?: string | null) => {
  const look = approvalLook(status)
  return look.badge ? look : approvalLooks[TovinStatusReview.underReview]
}
