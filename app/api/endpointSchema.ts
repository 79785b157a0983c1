/**
 * Every path of the API. A leaf's path is its branch, a slash and its name; the caller chooses the method.
 */
export class Endpoint {
  _id = ''
  _params: ReadonlyMap<string, unknown> = new Map()
  _reference: Endpoint | undefined = this

  withId(id: string | number = '') {
    return this.derive(String(id), this._params)
  }

  withParams(params: ReadonlyMap<string, unknown>) {
    return this.derive(this._id, params)
  }

  getId() {
    return this._id === '' ? '' : `/${this._id}`
  }

  getParams() {
    const entries = [...this._params].filter(([, value]) => value !== '' && value != null)
    return entries.map(([name, value], index) => `${index ? '&' : '?'}${name}=${value}`).join('')
  }

  getReference() {
    return this._reference
  }

  /** An endpoint from `withId` or `withParams` can be looked up only once, those of the schema always. */
  clearReferenceIfNeeded() {
    if (this._reference !== this) this._reference = undefined
  }

  isClass() {
    return true
  }

  _setId(id: string) {
    this._id = id
  }

  _setParams(params: ReadonlyMap<string, unknown>) {
    this._params = params
  }

  _setReference(reference: Endpoint | undefined) {
    this._reference = reference
  }

  private derive(id: string, params: ReadonlyMap<string, unknown>) {
    const endpoint = new Endpoint()
    endpoint._setId(id)
    endpoint._setParams(params)
    endpoint._setReference(this._reference)
    this.clearReferenceIfNeeded()
    return endpoint
  }
}

export type QueryValues = Record<string, string | number | boolean | null | undefined>

/**
 * Turns plain values into parameters for `withParams`, in their order and without missing ones. Sort keys
 * such as "name:asc,id:desc" are sent as they are.
 */
export const queryOf = (values: QueryValues): ReadonlyMap<string, string> =>
  new Map(
    Object.entries(values)
      .filter(([, value]) => value != null && value !== '')
      .map(([name, value]) => [
        name,
        encodeURIComponent(String(value)).replace(/%3A|%2C/g, decodeURIComponent),
      ]),
  )

const branch = <const Names extends readonly string[]>(...names: Names) =>
  Object.fromEntries(names.map(name => [name, new Endpoint()])) as Record<Names[number], Endpoint>

export const endpointSchema = {
  auth: branch(
    'validateResetPasswordCode',
    'profile/updatePassword',
    'profile/update',
    'profile/get',
    'profile/remove',
    'profile/password/change',
    'register',
    'resetPassword',
    'verifyEmail',
    'validateVerifyEmailCode',
  ),
  admin: branch(
    'allergen/delete',
    'allergens/bulk',
    'taList',
    'taLists',
    'brand/create',
    'brand/featured/priority',
    'brand/spotlight/update',
    'brand/update',
    'brands/delete',
    'taList/create',
    'taList/update',
    'taList/delete',
    'taList/priority',
    'categorizedTaList',
    'categorizedTaList/create',
    'categorizedTaList/update',
    'categorizedTaList/delete',
    'categorizedTaList/sublist',
    'categorizedTaList/sublist/update',
    'categorizedTaList/sublist/delete',
    'categorizedTaLists',
    'categorizedTaList/priority',
    'taList/changeInstacartLinksAvailability',
    'getAllergens',
    'getIngredients',
    'getUsersBy',
    'getStatistics',
    'getTrackingInfo',
    'getScansInDateRange',
    'getUsersByApprovedByDataEntryProducts',
    'getUsersCreatedProducts',
    'getUsersEditedProducts',
    'ingredient/category/delete',
    'ingredients/bulk',
    'listAmazonProducts',
    'listApprovedDataEntryProducts',
    'listApprovedProductsWithBadIngredients',
    'listCompletedProducts',
    'listCustomerProducts',
    'listImageProposals',
    'listPendingReviewProducts',
    'listQuestionableProducts',
    'listReportedIssues',
    'listNotApprovedProductsWithNoBadIngredients',
    'product/reportedIssue/update',
    'product/imageProposal/update',
    'product/update',
    'product/sellable/priority',
    'promotion/create',
    'promotion/delete',
    'promotion/priority',
    'promotion/update',
    'polls',
    'poll',
    'poll/create',
    'poll/update',
    'poll/delete',
    'poll/vote',
    'regenerateInstacartLinks',
    'onboarding',
    'onboarding/create',
    'onboarding/delete',
    'onboarding/priority',
    'onboarding/update',
    'updateProductsApprovalStatus',
    'user/update',
  ),
  manager: branch('getTrackingInfo'),
  promoteddataentry: branch(
    'allergen/delete',
    'allergens/bulk',
    'taList',
    'taLists',
    'taList/changeInstacartLinksAvailability',
    'taList/create',
    'taList/update',
    'taList/delete',
    'taList/priority',
    'brand/create',
    'brand/spotlight/update',
    'brand/featured/priority',
    'brand/update',
    'brands/delete',
    'categorizedTaList',
    'categorizedTaLists',
    'categorizedTaList/priority',
    'categorizedTaList/create',
    'categorizedTaList/update',
    'categorizedTaList/delete',
    'categorizedTaList/sublist',
    'categorizedTaList/sublist/update',
    'categorizedTaList/sublist/delete',
    'ingredient/category/delete',
    'getAllergens',
    'getIngredients',
    'getUsersBy',
    'getUsersEditedProducts',
    'getUsersByApprovedByDataEntryProducts',
    'promotion/create',
    'promotion/delete',
    'promotion/priority',
    'promotion/update',
    'regenerateInstacartLinks',
    'listAmazonProducts',
    'listApprovedDataEntryProducts',
    'listApprovedProductsWithBadIngredients',
    'listCompletedProducts',
    'listNotApprovedProductsWithNoBadIngredients',
    'listReportedIssues',
    'product/imageProposal/update',
    'product/reportedIssue/update',
    'product/sellable/priority',
    'product/questionable',
    'product/update',
    'ingredients/bulk',
    'user/update',
    'listImageProposals',
    'listPendingReviewProducts',
    'listQuestionableProducts',
    'updateProductsApprovalStatus',
  ),
  dataentry: branch(
    'product/imageProposal/update',
    'product/skip',
    'product/update',
    'listNotApprovedProductsWithOneIngredient',
    'listCustomerProducts',
    'listImageProposals',
    'listProductsWithEmptyProperties',
    'listQuestionableProducts',
  ),
  employee: branch(
    'category/list',
    'trackProductUpdateWithExtendedData',
    'createProducts',
    'getUser',
    'deleteProductRequests',
    'reportedIssues/delete',
    'imageProposals/delete',
    'ingredient/recognize',
    'listCustomerProducts',
    'listProductRequests',
    'listProductsWithEmptyProperties',
    'product/id',
    'product/create',
    'product/editors',
    'product/markExceptional',
    'productRequest/delete',
    'productRequest/skip',
    'searchBrands',
    'skipProductRequests',
    'lookupExtendedProductData',
    'track',
  ),
  'catalog/index': branch('loadIngredientProductIndex', 'loadAllergenIngredientIndex', 'loadIngredientIndex'),
  catalog: branch(
    'lookup/createProductRequest',
    'lookup/id',
    'lookup/relatedProducts',
    'lookup/uploadProductPhotos',
    'lookup/upc',
    'lookup/validateProductRequest',
    'lookup/reportIssue',
    'navigation/allergens',
    'navigation/taList',
    'navigation/taLists',
    'navigation/categorizedTaList',
    'navigation/categorizedTaLists',
    'navigation/categorizedTaSublist',
    'navigation/brands',
    'navigation/brands/spotlight',
    'navigation/brands/spotlight/relatedProducts',
    'navigation/categories',
    'navigation/ingredients',
    'navigation/getCategoriesForSubmit',
    'navigation/getIngredientsCategories',
    'navigation/poll',
    'navigation/poll/vote',
    'navigation/products/brand',
    'navigation/products/category',
    'navigation/products/sellable/show',
    'navigation/products/store',
    'navigation/product/rate',
    'navigation/product/rating/remove',
    'navigation/promotions',
    'navigation/shoppingGuide',
    'navigation/stores',
    'navigation/store/category/search',
    'navigation/store/product/search',
    'search',
    'search/typeahead',
    'search/ingredient',
  ),
  oauth: branch('check_token', 'token'),
  profile: branch(
    'personalAllergens',
    'scanHistory',
    'favorites',
    'favorites/add',
    'favorites/ids',
    'favorites/remove',
    'favorites/v2/list/remove',
    'favorites/v2/list/import',
    'favorites/v2/list',
    'favorites/v2/list/update',
    'favorites/v2/list/add',
    'favorites/v2/list/products/remove',
    'favorites/v2/list/info/update',
    'onboarding',
    'onboarding/answer',
  ),
  pushNotification: branch('saveToken'),
}

type SchemaNode = { [segment: string]: Endpoint | SchemaNode }

/** The path of an endpoint, or '' if the node does not hold it. */
export const findInSchema = (endpoint: Endpoint, node: SchemaNode = endpointSchema): string => {
  for (const [segment, value] of Object.entries(node)) {
    if (value === endpoint.getReference()) {
      const path = segment + endpoint.getId() + endpoint.getParams()
      endpoint.clearReferenceIfNeeded()
      return path
    }
    if (!(value instanceof Endpoint)) {
      const path = findInSchema(endpoint, value)
      if (path) return `${segment}/${path}`
    }
  }
  return ''
}
