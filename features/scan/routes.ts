import type { IssueCode } from '#/features/product/issue/issueCodes'

export type ScanRoutes = {
  /** With photos that have just been sent: the scanner thanks for them. */
  ScanScreen: { imagePackageUrl?: string; imageIngredientUrl?: string; isModalVisible?: boolean } | undefined
  /** For analytics, where it was opened. */
  ScanHistory: { from: 'scanScreen' } | undefined
}

/** In the Scan tab alone, over the scanner. */
export type SubmissionRoutes = {
  SubmitPhoto: {
    barcode: string
    /** Whether the catalogue has the product. */
    source: 'not-found' | 'product'
    /** The product needs no category any more. */
    hasCategory?: boolean
    /** Sent with the photos as a report. */
    issues?: IssueCode[]
    onSuccessSubmitPhoto: () => void
  }
}
