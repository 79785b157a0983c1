import type { Promotion } from './promotions'

/** The code, where one is needed, and the text without it, which often repeats it. */
export const offerTexts = ({ description, promoCode, isPromoNeeded }: Partial<Promotion>) => {
  const code = isPromoNeeded === 'true' ? (promoCode ?? '').trim() : ''
  return { code, text: (description ?? '').replace(code, '').trim() }
}
