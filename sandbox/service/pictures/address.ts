/** Pictures with words on them come in these shapes. */
export const posterSizes = {
  banner: { width: 1500, height: 400 },
  slide: { width: 1260, height: 440 },
  poster: { width: 1180, height: 680 },
};

/** The address of such a picture; "#" in the text begins a new line. */
export const posterAddress = (format: keyof typeof posterSizes, scene: string, title: string, text = '') =>
  `picture://${[format, scene, title, text].map(encodeURIComponent).join('/')}`;

/** A greeting card. Its texts are the user's own, so they travel in a form that no "/" or "." can break. */
export const greetingAddress = (paintingId: number, blessing: string, signature: string) =>
  `picture://greeting/${paintingId}/${hexOf(blessing)}/${hexOf(signature)}`;

const hexOf = (text: string) => [...text].map((letter) => letter.codePointAt(0)?.toString(16)).join('-');

export const textOfHex = (hex = '') =>
  String.fromCodePoint(
    ...hex
      .split('-')
      .map((code) => Number.parseInt(code, 16))
      .filter((code) => code >= 32 && code <= 0x10ffff),
  );

/** The cover of a marketing activity, nearly square. */
export const activityCoverAddress = (scene: string, title: string, text: string) =>
  `picture://${['activity-cover', scene, title, text].map(encodeURIComponent).join('/')}`;

/** The steps to take part in a marketing activity. */
export const activityStepsAddress = (...steps: string[]) =>
  `picture://activity-steps/${steps.map(encodeURIComponent).join('/')}`;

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
