import { offerTexts } from './offerTexts'

test.each([
  ['true', ' ten ', 'Use ten today, ten off', { code: 'ten', text: 'Use  today, ten off' }],
  ['true', '  ', ' Ten off ', { code: '', text: 'Ten off' }],
  ['true', undefined, undefined, { code: '', text: '' }],
  ['false', 'ten', 'Use ten', { code: '', text: 'Use ten' }],
])('an offer whose code is needed: %s, %j, %j', (isPromoNeeded, promoCode, description, shown) =>
  expect(offerTexts({ isPromoNeeded, promoCode, description })).toEqual(shown),
)
