import type { IssueCode } from '#/features/product/issue/issueCodes'

export type ScanRoutes = {
  /** With parameters for photos that have just been sent, the scanner says thanks for them. */
  ScanScreen: { imagePackageUrl?: string; imageIngredientUrl?: string; isModalVisible?: boolean } | undefined
  /** `from` tells analytics where it was opened. */
  ScanHistory: { from: 'scanScreen' } | undefined
}

/** Screens of the Scan tab alone, over the scanner. */
export type SubmissionRoutes = {
  SubmitPhoto: {
    barcode: string
    /** Whether the catalogue has the product. */
    source: 'not-found' | 'product'
    /** Whether the product has a category already. */
    hasCategory?: boolean
    /** Sent with the photos as a report. */
    issues?: IssueCode[]
    onSuccessSubmitPhoto: () => void
  }
}
