export const copyPromoCode = (_code?: string) => {}
