/** The items whose name contains the text, in whatever letters. */
export const withName = <Item extends { name?: string }>(items: Item[], text: string) =>
  items.filter(({ name }) => name?.toLocaleLowerCase().includes(text.toLocaleLowerCase()))
