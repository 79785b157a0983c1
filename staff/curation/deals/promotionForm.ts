import { buildForm } from '#/app/api/forms'
import type { Promotion } from '#/features/explore/promotions/promotions'
import { newPicture } from '#/staff/curation/newPicture'

/** The offer as its editor shows it, or a new one. */
export const draftOf = (promotion: Partial<Promotion> = {}) => ({
  id: promotion.id,
  name: promotion.name ?? '',
  isEnabled: promotion.isEnabled ?? true,
  description: promotion.description ?? '',
  image: promotion.image ?? '',
  imageFile: '',
  backgroundImage: promotion.backgroundImage ?? '',
  backgroundImageFile: '',
  link: promotion.link ?? '',
  promoCode: promotion.promoCode ?? '',
  buttonText: promotion.buttonText ?? '',
  isPromoNeeded: Boolean(promotion.promoCode),
  sponsorshipInfo: promotion.sponsorshipInfo ?? '',
  isSavorinePromo: promotion.isSavorinePromo ?? false,
})

export type PromotionDraft = ReturnType<typeof draftOf>

/** Whether the offer has everything that its card needs. */
export const isComplete = ({ name, description, buttonText, link, image }: PromotionDraft) =>
  [name, description, buttonText, link, image].every(Boolean)

export const promotionForm = async (draft: PromotionDraft) =>
  buildForm(
    ...(draft.id === undefined ? [] : [['id', draft.id] as const]),
    ['name', draft.name],
    ['isEnabled', draft.isEnabled],
    ['description', draft.description],
    ...(await newPicture('image', draft.image, draft.imageFile)),
    ...(await newPicture('backgroundImage', draft.backgroundImage, draft.backgroundImageFile)),
    ['link', draft.link],
    ['promoCode', draft.promoCode],
    ['buttonText', draft.buttonText],
    ['isPromoNeeded', draft.isPromoNeeded],
    ['sponsorshipInfo', draft.sponsorshipInfo],
    ['isSavorinePromo', draft.isSavorinePromo],
  )
