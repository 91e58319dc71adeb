/** The entries of a list that a response or a link may leave out. */
export const listOf = <Item>(list?: readonly Item[] | null): Item[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];
