import { setting } from '@kelvra/platform';
import { PixelRatio } from 'react-native';

/** A file of the static-content host. */
export const staticFile = (path: string) => `${setting('staticHost')}/common-system/${path}`;

/** A fixed picture; with the width at which it is rendered, the host sends it no larger than that. */
export function staticPicture(name: string, displayWidth?: number): string {
  const address = staticFile(`staticImage/${name}`);
  if (!displayWidth) return address;
  const pixels = PixelRatio.getPixelSizeForLayoutSize(displayWidth);
  return `${address}?x-oss-process=image/quality,Q_60/resize,w_${pixels}`;
}

/** Goes with the links to the brand's pages. */
export const brandThumbnail = () => staticPicture('share_brand.png');
