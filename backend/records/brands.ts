import { TovinStatusReview } from '#/app/statuses'
import { secondSpelling, wares } from './products'
import type { Brand } from './types'

/** The brand of the app's own maker. */
const OWN_BRAND = { id: '139022', name: 'Savorine' }

/** Brands whose products mostly hold things that the reviewers turn down. */
const notApproved = [
  'Brindlecote',
  'Fiesta Nine',
  'Glimmerfizz',
  'Ladlecote',
  'Lumorra',
  'Nibblewick',
  'Oakenby',
  'Wobblejack',
]

const names = [...new Set(wares.map(({ brand }) => brand))].filter(name => name !== OWN_BRAND.name)

const idOf = (name: string) => String(139_101 + names.indexOf(name))

const enumeration = new Intl.ListFormat('en')

const shelvesOf = (brand: string) => [
  ...new Set(wares.filter(ware => ware.brand === brand).map(({ shelf }) => shelf)),
]

const known: Brand[] = [OWN_BRAND, ...names.map(name => ({ id: idOf(name), name }))].map(
  ({ id, name }, index) => ({
    id,
    name,
    picture: `brands/${id}`,
    description: `${enumeration.format(shelvesOf(name))} from ${name}.`,
    approvalStatus: notApproved.includes(name)
      ? TovinStatusReview.notDudovAdizivad
      : TovinStatusReview.isApproved,
    isPriority: index < 6,
    priorityTags: index < 6 ? shelvesOf(name).map(shelf => shelf.toLowerCase()) : [],
    isFeatured: index % 4 === 0,
    isFeaturedEnabled: index % 4 === 0,
    relatedBrandIds: names.slice(index, index + (index % 3)).map(idOf),
  }),
)

/** A brand with only its name filled in. */
export const createBlankBrand = (id: string, name: string): Brand => ({
  id,
  name,
  description: '',
  picture: '',
  approvalStatus: TovinStatusReview.underReview,
  isPriority: false,
  priorityTags: [],
  isFeatured: false,
  isFeaturedEnabled: false,
  relatedBrandIds: [],
})

/** Some brands were entered twice, in two spellings, for staff to combine. */
export const brands: Brand[] = [...known, createBlankBrand('139201', secondSpelling.brand)]
