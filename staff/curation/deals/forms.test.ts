import { File } from 'node:buffer'
import { TIME_OFFSET } from '#/app/constants'
import { offerForm } from './EditSellableProductScreen'
import { draftOf, isComplete, promotionForm } from './promotionForm'
import { dealForm, dealOf } from './useSpotlightBrand'

// These tests use Node's `FormData`, which takes only Node's own `File`.
beforeEach(() =>
  Object.assign(globalThis, {
    File,
    fetch: async () => new Response('photo', { headers: { 'Content-Type': 'image/jpeg' } }),
  }),
)

const read = async (form: Promise<FormData>) =>
  [...(await form)].map(([name, value]) =>
    typeof value === 'string' ? `${name}=${value}` : `${name}: ${value.name} ${value.type}`,
  )

const offer = { id: 7, name: 'Oats', image: 'http://a.b/7.png', promoCode: 'OATS', isPromoNeeded: 'false' }

test('a new offer says all but its id, with the pictures of the device', async () => {
  const draft = { ...draftOf(), name: 'Oats', image: 'blob:1', imageFile: 'oats.jpg' }
  expect(await read(promotionForm(draft))).toEqual([
    'name=Oats',
    'isEnabled=true',
    'description=',
    'image: oats.jpg image/png',
    'link=',
    'promoCode=',
    'buttonText=',
    'isPromoNeeded=false',
    'sponsorshipInfo=',
    'isSavorinePromo=false',
  ])
})

test('an offer with a code needs it, and a picture that the server has stays there', async () => {
  const form = await read(promotionForm(draftOf(offer)))
  expect(form).toEqual(expect.arrayContaining(['id=7', 'promoCode=OATS', 'isPromoNeeded=true']))
  expect(form.join()).not.toMatch(/image/i)
})

test('an offer needs what its card shows, but neither ground, code nor sponsor', () => {
  const full = draftOf({ ...offer, description: 'Two for one', buttonText: 'Shop', link: 'http://a.b' })
  expect(isComplete(full)).toBe(true)
  for (const name of ['name', 'description', 'buttonText', 'link', 'image'])
    expect(isComplete({ ...full, [name]: '' })).toBe(false)
})

test('a deal goes out whole, and with a code only where one is needed', async () => {
  const deal = dealOf({
    ...{
      image: 'http://a.b/1.png',
      promoDetail: 'P',
      detailPagePromoDetail: 'D',
      promoCode: '',
      buttonText: 'B',
    },
    ...{ detailPageButtonText: 'S', buttonUrl: 'U', description: 'T', expirationDetail: 'E' },
    ...{ isSpotlightEnabled: true, isPromoNeeded: true },
    brand: { id: 1, originalId: 11, name: 'Savorine' },
    relatedBrands: [
      { id: 2, name: 'Pippinwell' },
      { id: 3, name: 'Ridgeling' },
    ],
  })
  const form = await read(dealForm(deal))
  expect(form.join('&')).toBe(
    'isSpotlightEnabled=true&brandId=11&promoDetail=P&detailPagePromoDetail=D&isPromoNeeded=true&promoCode=&' +
      'buttonText=B&detailPageButtonText=S&buttonUrl=U&description=T&expirationDetail=E&relatedBrands=2, 3',
  )
  const plain = await read(dealForm({ ...deal, isPromoNeeded: false, brand: {}, relatedBrands: [] }))
  expect(plain).toEqual(expect.arrayContaining(['brandId=', 'relatedBrands=']))
  expect(plain.join()).not.toContain('promoCode')
})

test.each([
  [{ isSellable: false, isPrioritySellable: undefined, sellableLink: '' }, 'isSellable=false'],
  [
    { isSellable: false, isPrioritySellable: true, sellableLink: 'http://a.b' },
    'isSellable=false&isPrioritySellable=true&sellableLink=http://a.b',
  ],
])('what the shop sells: %j', async (sold, text) => {
  expect((await read(offerForm(7, sold))).join('&')).toBe(`id=7&${text}&offset=${TIME_OFFSET}`)
})
