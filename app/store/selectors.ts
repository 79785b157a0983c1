import type { RootState } from '#/app/store/rootState'

/** The shared reads of the state: one path each, nothing derived but `getIsEmployee`. */
export const rootSelectors = {
  getAuthEmail: (state: RootState) => state.auth.email,
  getIsAdmin: (state: RootState) => state.profile.isAdmin,
  getIsEmailVerified: (state: RootState) => state.auth.is_email_verified,
  getIsEmployee: ({ profile }: RootState) =>
    profile.isAdmin || profile.isManager || profile.isDataEntry || profile.isPromotedDataEntry,
  getIsPromotedDataEntry: (state: RootState) => state.profile.isPromotedDataEntry,
  getProfile: (state: RootState) => state.profile,
  getProfileId: (state: RootState) => state.profile.profileId,
  getRefreshToken: (state: RootState) => state.auth.refresh_token,
  getRefreshTokenIsFetching: (state: RootState) => state.auth.isFetching,
  getToken: (state: RootState) => state.auth.access_token,

  getFavorites: (state: RootState) => state.favorites,
  getFavoritesIds: (state: RootState) => state.favoritesIds,
  getProductList: (state: RootState) => state.productLists,
  getProductsFromList: (state: RootState) => state.productsFromList,

  getIngredients: (state: RootState) => state.ingredientsV2,
  getIngredientsCategories: (state: RootState) => state.ingredientsCategories,

  getCategoriesForSubmitPhotos: (state: RootState) => state.categoriesForSubmitPhotos,
  getScanHistory: (state: RootState) => state.scanHistory,

  getEmailVerificationUnlockAt: (state: RootState) => state.verification.emailVerificationUnlockAt,
  getQuestions: (state: RootState) => state.questions,
  getVerificationAttemptCount: (state: RootState) => state.verification.verificationAttemptCount,

  getTAList: (state: RootState) => state.taLists,
  getCategorizedTaLists: (state: RootState) => state.categorizedTaLists,
  getCategories: (state: RootState) => state.categories,
  getExplore: (state: RootState) => state.explore,
  getPromotions: (state: RootState) => state.promotions,
  getSpotlightBrand: (state: RootState) => state.spotlightBrand,
  getSellableProducts: (state: RootState) => state.sellableProducts,
  getStores: (state: RootState) => state.stores,

  getCategory: (state: RootState) => state.search.activeSearchCategory,
  getSearchAggregation: (state: RootState) => state.searchAggregation,
  getSearchTerm: (state: RootState) => state.search.searchText,

  getSubcategories: (state: RootState) => state.subcategories.subcategories,

  getImageProposals: (state: RootState) => state.imageProposalsList,
  getListPendingReviewProducts: (state: RootState) => state.pendingReviewProducts,
  getQuestionableProducts: (state: RootState) => state.questionableProducts,

  getCompletedProducts: (state: RootState) => state.completedProducts,
  getCustomerPhotos: (state: RootState) => state.productRequestsList,
  getImageProposalsDataEntry: (state: RootState) => state.imageProposalsListDataEntry,
  getListAmazonSellableProducts: (state: RootState) => state.amazonSellableProducts,
  getProductsWithEmptyProperties: (state: RootState) => state.productsWithEmptyProperties,
  getProductsWithEmptyPropertiesDE: (state: RootState) => state.productsWithEmptyPropertiesDE,

  getAdminTAList: (state: RootState) => state.adminTaLists,
  getCategorizedAdminTALists: (state: RootState) => state.categorizedAdminTaLists,
  getMultipleProductsSearch: (state: RootState) => state.taListsProducts,
  getOnboardingQuestions: (state: RootState) => state.onboardingQuestions,
  getPolls: (state: RootState) => state.polls,

  getListApprovedDataEntryProducts: (state: RootState) => state.dataEntryApprovals,
  getProductsFromPhotos: (state: RootState) => state.productsFromPhotos,
  getUserType: (state: RootState) => state.userManagement.type,
}
