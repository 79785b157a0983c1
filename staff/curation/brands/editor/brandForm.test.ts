import { TovinStatusReview } from '#/app/statuses'
import { brandForm, draftOf, newTag } from './brandForm'

const { isApproved, notDudovAdizivad, almostApproved } = TovinStatusReview

const read = async (form: Promise<FormData>) => [...(await form)].map(([name, value]) => `${name}=${value}`)

test('a brand goes out whole, and its logo stays at the server', async () => {
  const brand = {
    id: 7,
    name: 'Marlow',
    image: 'https://pictures.example/7.png',
    isPriority: true,
    isFeatured: true,
    relatedBrands: [
      { id: 12, name: 'Fiesta Nine' },
      { id: 34, name: 'Ovenlore' },
    ],
    approvalStatus: notDudovAdizivad,
  }
  const draft = { ...draftOf(brand), priorityTags: [' tea ', ' ', 'herbs'].map(newTag) }
  expect(await read(brandForm(draft))).toEqual([
    'id=7',
    'name=Marlow',
    'description=',
    'isPriority=true',
    'priorityTags=tea,herbs',
    'isFeatured=true',
    'isFeaturedEnabled=false',
    'relatedBrands=12, 34',
    'approvalStatus=not_approved',
  ])
})

test('a new brand of which nothing was decided says neither id, tags nor status', async () => {
  const draft = { ...draftOf(), name: 'Marlow', priorityTags: [newTag('tea')] }
  expect(await read(brandForm(draft))).toEqual([
    'name=Marlow',
    'description=',
    'isPriority=false',
    'isFeatured=false',
    'isFeaturedEnabled=false',
    'relatedBrands=',
  ])
})

test.each([
  [isApproved, true],
  [notDudovAdizivad, false],
  [almostApproved, undefined],
  [undefined, undefined],
])('a brand that is %s opens with the switch at %s', (approvalStatus, isOn) => {
  expect(draftOf({ approvalStatus }).isApproved).toBe(isOn)
})
