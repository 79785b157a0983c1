import type { TovinStatusReview } from '#/app/statuses'
import { draftOf, getChangedFields, offerPhoto } from '#/staff/kit/editor/productDraft'
import { proposalForm, rightsOf } from '#/staff/review/proposals/useProposal'
import { amazonForm } from './amazon/useAmazonProduct'
import { correctionForm } from './completed/CompleteProductScreen'
import { itemForm } from './editItems/useEditItem'
import { proposals } from './queues/ImageProposalScreen'

const plain = { isAdmin: false, isPromotedDataEntry: false }
const promoted = { ...plain, isPromotedDataEntry: true }
const product = { id: 7, brand: { id: '12', name: 'Fieldhand' } }

const namesIn = async (form: Promise<FormData>) => [...(await form).keys()].join(' ')

test.each<[string, typeof plain, TovinStatusReview, TovinStatusReview, string[]]>([
  ['plain data entry', plain, 'pending_approval', 'approved', []],
  ['one who approves', promoted, 'pending_approval', 'approved', ['taListIds', 'approvalStatus']],
  ['one who leaves it open', promoted, 'pending_approval', 'pending_approval', ['taListIds']],
  ['one who finds it judged', promoted, 'not_approved', 'not_approved', ['taListIds']],
])('photos of shoppers are settled by %s', async (_who, profile, found, approvalStatus, decisions) => {
  const rights = rightsOf(profile, proposals, { ...product, approvalStatus: found })
  const draft = draftOf({ ...product, approvalStatus }, { offered: { images: [], ingredientImages: [] } })
  const names = [
    'id name description ingredients activeIngredients inactiveIngredients categoryId containsClause claims labels',
    'approvalStatusException brandId',
    ...decisions,
    'deleteIngredientImage from offset',
  ]
  expect(await namesIn(proposalForm(draft, proposals, rights))).toBe(names.join(' '))
})

test('a photo from outside joins those on offer and is chosen, and the log of saves names it', () => {
  const images = [{ id: 3, url: 'http://a.b/3.png' }]
  const before = draftOf(
    { ...product, largeImage: 'http://a.b/own.png' },
    { offered: { images, ingredientImages: [] } },
  )
  const draft = { ...before, ...offerPhoto(before, 'http://c.d/new.png') }
  expect(draft.offered?.largeImage).toMatchObject({ images: { length: 3 }, selectedId: 'EXTERNAL_IMAGE' })
  expect(getChangedFields(before, draft)).toEqual(['largeImage'])
  expect(offerPhoto(draft, 'http://c.d/newer.png')).toEqual({})
})

test('a correction of finished work counts a brand without an id as none', async () => {
  const draft = draftOf({ ...product, brand: { name: 'Fieldhand' }, approvalStatus: 'approved' })
  expect(await namesIn(correctionForm(draft))).toBe(
    'id name approvalStatus ingredients activeIngredients inactiveIngredients containsClause ' +
      'approvalStatusException categoryId brandId deleteBrand from offset deleteIngredientImage deleteMainImage',
  )
})

test('a completed product says what each role may decide, and only admins what the online retailer has', async () => {
  const draft = draftOf({ ...product, approvalStatus: 'approved' })
  const texts =
    'name ingredients activeIngredients inactiveIngredients categoryId offset containsClause claims labels ' +
    'approvalStatusException deleteMainImage brandId deleteIngredientImage'
  const decisions = 'taListIds approvalStatus categorizedTaListIds'
  expect(await namesIn(itemForm(draft, plain))).toBe(`id ${texts}`)
  expect(await namesIn(itemForm(draft, promoted))).toBe(`id ${decisions} ${texts}`)
  expect(await namesIn(itemForm(draft, { ...promoted, isAdmin: true }))).toBe(
    `id ${decisions} ${texts} isAmazonSellable amazonSellableLink`,
  )
})

test('what the online retailer has is noted with the texts, and the status by those who decide', async () => {
  const draft = draftOf({ ...product, approvalStatus: 'approved' })
  const texts =
    'name ingredients categoryId offset containsClause approvalStatusException activeIngredients inactiveIngredients'
  const rest = 'brandId deleteIngredientImage'
  expect(await namesIn(amazonForm(draft, true, true))).toBe(
    `id approvalStatus ${texts} isAmazonSellable amazonSellableLink ${rest}`,
  )
  expect(await namesIn(amazonForm(draft, false, false))).toBe(`id ${texts} ${rest}`)
})
