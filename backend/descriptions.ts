/*
 * Turns stored records into the objects that replies carry, without changing the records. Stored
 * picture names become full addresses, unfinished links are completed, and a record's place in its
 * list becomes its rank. The larger descriptions spread a smaller one and add to it, so a field
 * added to a basic description also appears in those built on it.
 */
import type { Context } from 'hono'
import { completeLink, pictureOrigin } from './products'
import type { Records } from './records/createRecords'
import type { Brand, Category, CuratedList, Picture, Promotion, Store, StoreGuide } from './records/types'
import { settingsFor } from './settings'

/**
 * An empty picture is returned as it is, so no address is built for it. Otherwise 'stores/7'
 * becomes the origin followed by /images/stores/7.png.
 */
export const pictureAt = (context: Context, picture: Picture) =>
  picture && `${pictureOrigin(context)}/images/${picture}.png`

export const pictureOf = (context: Context, kind: string, file: string | number) =>
  pictureAt(context, `${kind}/${file}`)

/**
 * Videos are tied to their subject by its exact name, not by an id, so renaming a store or
 * category cuts it off from its videos.
 */
const videoLinks = (context: Context, { videos }: Records, name: string) => {
  const { VIDEO_SHORT_LINK_URL } = settingsFor(context.req.url)
  return videos
    .filter(video => video.about === name)
    .map(({ id }) => ({ link: `${VIDEO_SHORT_LINK_URL}/${id}` }))
}

/**
 * The place counts from 0 and the priority from 1.
 */
export const describeStore = (context: Context, { id, name }: Store, place: number) => ({
  id,
  name,
  image: pictureOf(context, 'stores', id),
  priority: place + 1,
})

/**
 * The store must be the very object held in the records. For a copy, indexOf gives -1 and the
 * priority becomes 0.
 */
export const describeStoreWithVideos = (context: Context, records: Records, store: Store) => ({
  ...describeStore(context, store, records.stores.indexOf(store)),
  links: videoLinks(context, records, store.name),
})

export const describeCategory = (context: Context, records: Records, category: Category) => ({
  id: category.id,
  name: category.name,
  image: pictureOf(context, 'categories', category.picture),
  buyDescription: category.buyDescription,
  avoidDescription: category.avoidDescription,
  relevancy: records.categories.indexOf(category) + 1,
  links: videoLinks(context, records, category.name),
})

/** A category with its parent and the categories in it. */
export const describeCategoryFamily = (context: Context, records: Records, category: Category) => {
  // The family reaches one level up and one down. Children get just the id and name of their
  // parent, and a category whose parent isn't found gets null.
  const parent = records.categories.find(({ id }) => id === category.parentId)
  return {
    ...describeCategory(context, records, category),
    parentCategory: parent ? describeCategory(context, records, parent) : null,
    childCategories: records.categories
      .filter(({ parentId }) => parentId === category.id)
      .map(child => ({
        ...describeCategory(context, records, child),
        parentCategory: { id: category.id, name: category.name },
      })),
  }
}

export const describeBrand = (context: Context, brand: Brand) => ({
  id: brand.id,
  originalId: brand.id,
  name: brand.name,
  image: pictureAt(context, brand.picture),
  description: brand.description,
  approvalStatus: brand.approvalStatus,
  isPriority: brand.isPriority,
  isFeatured: brand.isFeatured,
  isFeaturedEnabled: brand.isFeaturedEnabled,
})

/** The records of these ids, in their order. */
const pickByIds = <Item extends { id: string }>(items: Item[], ids: string[]) =>
  ids.flatMap(wanted => items.find(({ id }) => id === wanted) ?? [])

/** A brand as its editor shows it. */
export const describeBrandInFull = (context: Context, { brands }: Records, brand: Brand) => ({
  ...describeBrand(context, brand),
  priorityTags: brand.priorityTags,
  relatedBrands: pickByIds(brands, brand.relatedBrandIds).map(related => describeBrand(context, related)),
})

export const describeCuratedList = (context: Context, list: CuratedList) => ({
  id: list.id,
  name: list.name,
  image: pictureAt(context, list.picture),
  isActive: list.isActive,
  instacartListLink: completeLink(context, list.orderLink),
  isInstacartLinkActive: list.isOrderLinkActive,
})

/**
 * One sublist with an active link is enough; a guide without sublists counts as inactive.
 */
export const describeStoreGuide = (
  context: Context,
  { id, name, picture, isActive, sublists }: StoreGuide,
) => ({
  id,
  name,
  image: pictureAt(context, picture),
  isActive,
  isInstacartLinkActive: sublists.some(({ isOrderLinkActive }) => isOrderLinkActive),
})

/**
 * The stored picture names are taken out, while the remaining fields pass straight into the reply.
 * The link and isPromoNeeded must follow the spread to replace the stored values.
 */
export const describePromotion = (context: Context, { picture, background, ...promotion }: Promotion) => ({
  ...promotion,
  image: pictureAt(context, picture),
  backgroundImage: pictureAt(context, background),
  link: completeLink(context, promotion.link),
  // The app expects this one as text.
  isPromoNeeded: String(promotion.isPromoNeeded),
})

export const describeSpotlight = (context: Context, { spotlight, brands }: Records, isWhole = false) => {
  // What is left in texts goes out unchanged, so a new field of the spotlight reaches the reply
  // unless it is taken out here.
  const { brandId, relatedBrandIds, picture, buttonUrl, ...texts } = spotlight
  const brand = brands.find(({ id }) => id === brandId)
  // Without a picture of its own, the spotlight shows the deals picture of its brand, or none if
  // the brand isn't found. Related brands are left undefined, and so drop out of the JSON, unless
  // the whole is asked for.
  return {
    ...texts,
    image: pictureAt(context, picture || (brand ? `deals/${brandId}` : '')),
    buttonUrl: completeLink(context, buttonUrl),
    brand: brand && { ...describeBrand(context, brand), links: [] },
    relatedBrands: isWhole
      ? pickByIds(brands, relatedBrandIds).map(related => describeBrand(context, related))
      : undefined,
  }
}
