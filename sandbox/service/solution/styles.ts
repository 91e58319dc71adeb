/** The design styles; a picture of a room exists for each ("picture://room/<key>-living"). */
export const styles = [
  { id: 1, key: 'modern', name: '现代简约', pricePerSquare: 1580 },
  { id: 2, key: 'nordic', name: '北欧风情', pricePerSquare: 1680 },
  { id: 3, key: 'cream', name: '法式奶油', pricePerSquare: 1880 },
  { id: 4, key: 'japanese', name: '原木日式', pricePerSquare: 1780 },
  { id: 5, key: 'chinese', name: '新中式', pricePerSquare: 2180 },
  { id: 6, key: 'luxury', name: '意式轻奢', pricePerSquare: 2380 },
  { id: 7, key: 'american', name: '美式田园', pricePerSquare: 1980 },
  { id: 8, key: 'retro', name: '复古中古', pricePerSquare: 1930 },
] as const;

export type StyleKey = (typeof styles)[number]['key'];

export const styleOf = (id: number) => styles.find((style) => style.id === id) ?? styles[0];
