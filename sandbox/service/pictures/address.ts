/** Pictures with words on them come in these shapes. */
export const posterSizes = {
  banner: { width: 1500, height: 400 },
  slide: { width: 1260, height: 440 },
  poster: { width: 1180, height: 680 },
};

/** The address of such a picture; "#" in the text begins a new line. */
export const posterAddress = (format: keyof typeof posterSizes, scene: string, title: string, text = '') =>
  `picture://${[format, scene, title, text].map(encodeURIComponent).join('/')}`;

export interface PicturedSku {
  skuId: number;
  craftId?: number;
}

const skuName = ({ skuId, craftId }: PicturedSku) => (craftId ? `${skuId}-${craftId}` : skuId);

/** A seeded SKU on its own. */
export const skuAddress = (sku: PicturedSku) => `picture://sku/${skuName(sku)}`;

/** A room ("nordic-living") that holds these seeded SKUs, from one angle. */
export const spaceAddress = (room: string, viewId: number, skus: PicturedSku[]) =>
  `picture://space/${room}/${viewId}/${skus.map(skuName).join('_')}`;

/** A sample of a material or a fitting, in a colour given as six hex digits. */
export const swatchAddress = (kind: string, color: string) => `picture://swatch/${kind}/${color}`;
