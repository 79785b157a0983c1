import { TovinStatusReview } from '#/app/statuses'
import { secondSpelling, wares } from './products'
import type { Brand } from './types'

/** The brand of the app's own maker. */
const OWN_BRAND = { id: '139022', name: 'Savorine' }

/** Most of what they make is full of things that the reviewers turn down. */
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

/** A brand of which nothing is known but its name. */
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

/** Some have been entered twice, in two spellings. Staff can combine them. */
export const brands: Brand[] = [...known, createBlankBrand('139201', secondSpelling.brand)]
