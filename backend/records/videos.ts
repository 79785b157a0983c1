import { categories } from './categories'
import { stores } from './stores'
import type { Video } from './types'

const describe = ({ name: about }: { name: string }, titles: string[]) =>
  titles.map(title => ({ about, title }))

/** The reviewer's videos about stores and shelves. Some have none yet. */
export const videos: Video[] = [
  ...stores
    .slice(0, -1)
    .flatMap(store =>
      describe(store, [
        `A Walk Through ${store.name}`,
        `Ten Best Buys at ${store.name}`,
        `What I Leave on the Shelf at ${store.name}`,
        `Dinner for Four from ${store.name}`,
      ]),
    ),
  ...categories
    .filter(({ parentId }, index) => parentId && index % 5)
    .flatMap(shelf =>
      describe(shelf, [`${shelf.name}: How to Read the Label`, `The Best ${shelf.name} of the Year`]),
    ),
].map((video, index) => ({ id: `v${100_001 + index}`, ...video }))
