/** The items whose name contains the text, regardless of upper and lower case. */
export const withName = <Item extends { name?: string }>(items: Item[], text: string) =>
  items.filter(({ name }) => name?.toLocaleLowerCase().includes(text.toLocaleLowerCase()))
