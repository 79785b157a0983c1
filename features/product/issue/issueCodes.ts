import { issues } from '#/app/statuses'

export type IssueCode = (typeof issues)[number]['value'] | 'incorrectly_approved'

/** What is wrong when the barcode leads to another product. */
export const everyIssue: IssueCode[] = [...issues.map(({ value }) => value), 'incorrectly_approved']
