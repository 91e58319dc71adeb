/** A list of a payload without its holes: the service may leave it out, or send null for one of its entries. */
export const listOf = <Item>(list?: readonly (Item | null | undefined)[] | null): Item[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];

/** The same for a list of records, which may also hold the text "None" for a missing one. */
export const recordsOf = <Item>(list?: readonly (Item | 'None' | null | undefined)[] | null): Item[] =>
  listOf(list).filter((item) => typeof item === 'object') as Item[];
