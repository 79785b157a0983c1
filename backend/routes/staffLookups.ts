import { setTimeout as wait } from 'node:timers/promises'
import { pictureAt, pictureOf } from '#/backend/descriptions'
import { contentsOf } from '#/backend/products'
import { packageTexts } from '#/backend/records/packageTexts'
import { type ApiRoutes, readPage, refuse, succeed, takePage } from '#/backend/replies'
import { readForm, readJson } from '#/backend/requests'
import { search } from '#/backend/search'
import type { State } from '#/backend/state'

const READING_TIME = 700

/** The answers for texts that are not on a photo. */
const nothingFound = {
  ingredients: 'Ingredients not found',
  containsClause: 'Contains clause not found',
}

/** What staff look up while they edit a product. */
export const staffLookupRoutes = (api: ApiRoutes, state: State) => {
  api.get('/employee/getUser/:id', context => {
    const user = state.records.users.find(({ id }) => String(id) === context.req.param('id'))
    if (!user) return refuse(context, 'User not found')
    const { firstname, lastname, email = '' } = user
    return succeed(context, { user: { firstname, lastname, email, username: email } })
  })

  api.get('/employee/product/editors/:id', context => {
    const { products, users } = state.records
    const product = products.find(({ id }) => id === context.req.param('id'))
    if (!product) return refuse(context, 'Product not found')
    const editors = product.edits.map(({ userId, date }) => ({
      email: users.find(({ id }) => id === userId)?.email ?? '',
      editDate: new Date(date).toISOString(),
    }))
    return succeed(context, { editors })
  })

  /** The shelves: an aisle is no place for a product. */
  api.get('/employee/category/list', context => {
    const shelves = state.records.categories
      .filter(({ parentId }) => parentId)
      .toSorted((one, other) => one.name.localeCompare(other.name))
    const categories = takePage(shelves, readPage(context, shelves.length)).map(({ id, name, picture }) => ({
      id,
      name,
      image: pictureOf(context, 'categories', picture),
    }))
    return succeed(context, { categories })
  })

  api.post('/employee/searchBrands', async context => {
    const { term, size } = await readJson(context, { term: '', size: 100 })
    const { brands, stores } = state.records
    const makers = [
      ...brands.map(({ id, name, picture }) => ({ id, name, picture, type: 'brand' })),
      ...stores.map(({ id, name }) => ({ id, name, picture: `stores/${id}`, type: 'store' })),
    ]
    const results = search(makers, term, ({ name }) => ({ name }))
      .slice(0, size)
      .map(({ id, name, picture, type }) => ({
        id: `${type}-${id}`,
        originalId: id,
        name,
        image: pictureAt(context, picture),
        type,
      }))
    return succeed(context, { results })
  })

  /** Knows what stands on the photos of the sample data. In every other picture it reads one and the same label. */
  api.post('/employee/ingredient/recognize', async context => {
    const form = await readForm(context)
    await wait(READING_TIME)
    const address = form.get('imageUrl')
    if (typeof address !== 'string')
      return succeed(context, { ...nothingFound, ingredients: packageTexts['Garden Pizza'] })

    const { products, imageProposals, reportedIssues, productRequests } = state.records
    const [, kind, name, side] = /\/images\/(product|submission)\/([^/]+)-(\w+)\.png/.exec(address) ?? []
    const isNamed = ({ id }: { id: number }) => kind === 'submission' && String(id) === name
    const submission = [...imageProposals, ...reportedIssues].find(isNamed)
    const request = productRequests.find(isNamed)
    const product = products.find(({ id, upc }) => (submission ? id === submission.productId : upc === name))
    const photographed = submission ?? request ?? product
    if (!photographed || side !== 'ingredients') return succeed(context, nothingFound)

    const { ingredientPhoto } = photographed
    const known = product && contentsOf(product)
    const words =
      typeof ingredientPhoto === 'string' ? ingredientPhoto : known || packageTexts['Garden Pizza']
    const { activeIngredients = '', inactiveIngredients = '', containsClause = '' } = product ?? {}
    const texts = activeIngredients ? { activeIngredients, inactiveIngredients } : { ingredients: words }
    const clause = containsClause || nothingFound.containsClause
    return succeed(context, { ...nothingFound, containsClause: clause, ...texts })
  })

  const findOutside = (upc: string) => state.records.outsideProducts.find(product => product.upc === upc)

  /** `force` asks the outside database again. */
  api.get('/employee/lookupExtendedProductData/:upc', context => {
    const found = findOutside(context.req.param('upc'))
    if (!found) return succeed(context)
    if (context.req.query('force') === 'true') found.lookupDate = Date.now()
    const { upc, name, brandName, ingredients, lookupDate } = found
    // Its pictures come from an origin of their own, as in real life.
    const { protocol, port } = new URL(context.req.url)
    const origin = `${protocol}//outside-data.localhost:${port || 80}`
    return succeed(context, {
      product: {
        name,
        largeImage: `${origin}/images/outside/${upc}.png`,
        brand: { name: brandName },
        ingredients,
      },
      lastCalledDate: lookupDate ? new Date(lookupDate).toISOString() : undefined,
    })
  })

  api.get('/employee/trackProductUpdateWithExtendedData/:upc', context => {
    const found = findOutside(context.req.param('upc'))
    if (found) found.lookupDate = Date.now()
    return succeed(context)
  })
}
