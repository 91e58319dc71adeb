/** For rows of a list that is never reordered and whose records need not have an id. */
export const withKeys = <Item>(items?: readonly Item[] | null) =>
  (items ?? []).map((item, index) => ({ item, index, key: String(index) }));
