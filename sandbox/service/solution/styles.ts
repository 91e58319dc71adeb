/** The design styles; a picture of a room exists for each ("picture://room/<key>-living"). */
export const styles = [
  { id: 1, key: 'modern', name: '现代简约', family: '现代', priceLevel: 0.92 },
  { id: 2, key: 'nordic', name: '北欧风情', family: '欧式', priceLevel: 1 },
  { id: 3, key: 'cream', name: '法式奶油', family: '欧式', priceLevel: 1.12 },
  { id: 4, key: 'japanese', name: '原木日式', family: '现代', priceLevel: 1.06 },
  { id: 5, key: 'chinese', name: '新中式', family: '中式', priceLevel: 1.3 },
  { id: 6, key: 'luxury', name: '意式轻奢', family: '欧式', priceLevel: 1.42 },
  { id: 7, key: 'american', name: '美式田园', family: '美式', priceLevel: 1.18 },
  { id: 8, key: 'retro', name: '复古中古', family: '美式', priceLevel: 1.15 },
] as const;

/**
 * The literal types come from `as const` on the array, so a row added there widens this union and
 * `StyleKey` without further edits.
 */
export type Style = (typeof styles)[number];
export type StyleKey = Style['key'];

/**
 * An id that matches no row gives the first style, so the result is never undefined: 5 finds
 * 'chinese', 99 ends at 'modern'.
 */
export const styleOf = (id: number): Style => styles.find((style) => style.id === id) ?? styles[0];
