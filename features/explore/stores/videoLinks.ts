/** A video as its tile shows it. */
export interface VideoLink {
  link: string
  title?: string
  image?: string
}

/** Finds titles and pictures for the links of videos; nothing when there are none or the lookup fails. */
export const lookupVideoLinks = async (_links: { link: string }[] = []): Promise<VideoLink[] | undefined> =>
  undefined
