import {
  productSetInitialState,
  productSetState,
  productUpcActions,
  relatedProductsActions,
} from './productActions'

test.each([
  [productUpcActions.request('0001'), { type: 'PRODUCT_UPC/GET_REQUEST', payload: '0001' }],
  [
    relatedProductsActions.request('400001', '100002'),
    { type: 'RELATED_PRODUCTS/GET_REQUEST', payload: { productId: '400001', categoryId: '100002' } },
  ],
  [relatedProductsActions.success([]), { type: 'RELATED_PRODUCTS/GET_SUCCESS', payload: [] }],
  [productUpcActions.failure(undefined), { type: 'PRODUCT_UPC/GET_FAILURE', payload: {} }],
  [productSetInitialState(), { type: 'PRODUCT_SET_INITIAL_STATE', payload: {} }],
  [productSetState({ ingredientImage: '' }), { type: 'PRODUCT_SET_STATE', payload: { ingredientImage: '' } }],
])('what drives the scanned product: %o', (action, sent) => {
  expect(action).toEqual(sent)
})
