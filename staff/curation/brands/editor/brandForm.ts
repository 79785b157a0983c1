import { nanoid } from '@reduxjs/toolkit'
import { buildForm } from '#/app/api/forms'
import { DEFAULT_IMAGE_NAME } from '#/app/constants'
import type { Id } from '#/app/ids'
import { TovinStatusReview } from '#/app/statuses'
import type { Brand } from '#/features/explore/brands/brands'
import { newPicture } from '#/staff/curation/newPicture'

export interface Tag {
  key: string
  text: string
}

export const newTag = (text = ''): Tag => ({ key: nanoid(), text })

/** The brand as its editor holds it. */
export interface BrandDraft {
  /** Missing until the server has the brand. */
  id?: Id
  name: string
  description: string
  image: string
  isPriority: boolean
  priorityTags: Tag[]
  isFeatured: boolean
  isFeaturedEnabled: boolean
  relatedBrands: Pick<Brand, 'id' | 'name'>[]
  /** Missing until somebody has decided. */
  isApproved?: boolean
}

const { isApproved: approved, notDudovAdizivad: notApproved } = TovinStatusReview

export const draftOf = (brand?: Partial<Brand>): BrandDraft => ({
  id: brand?.id,
  name: brand?.name ?? '',
  description: brand?.description ?? '',
  image: brand?.image ?? '',
  isPriority: brand?.isPriority ?? false,
  priorityTags: (brand?.priorityTags ?? []).map(newTag),
  isFeatured: brand?.isFeatured ?? false,
  isFeaturedEnabled: brand?.isFeaturedEnabled ?? false,
  relatedBrands: brand?.relatedBrands ?? [],
  isApproved:
    brand?.approvalStatus === approved || (brand?.approvalStatus === notApproved ? false : undefined),
})

/** The form that saves a brand, its fields in the server's order. Fails if the new logo can't be read. */
export const brandForm = async (draft: BrandDraft) => {
  const { id, image, isPriority, isApproved } = draft
  const tags = draft.priorityTags.map(({ text }) => text.trim()).filter(Boolean)
  return buildForm(
    ...(id ? [['id', id] as const] : []),
    ['name', draft.name],
    ['description', draft.description],
    ...(await newPicture('image', image, DEFAULT_IMAGE_NAME)),
    ['isPriority', isPriority],
    ...(isPriority ? [['priorityTags', tags.join()] as const] : []),
    ['isFeatured', draft.isFeatured],
    ['isFeaturedEnabled', draft.isFeaturedEnabled],
    ['relatedBrands', draft.relatedBrands.map(related => related.id).join(', ')],
    ...(isApproved === undefined ? [] : [['approvalStatus', isApproved ? approved : notApproved] as const]),
  )
}
