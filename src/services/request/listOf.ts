/** A list of a payload without its holes: the service may leave it out, or send null for one of its entries. */
export const listOf = <Item>(list?: readonly (Item | null | undefined)[] | null): Item[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];
