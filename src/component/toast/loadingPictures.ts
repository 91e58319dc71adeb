import type { ImageSourcePropType } from 'react-native';
import book from './images/book.png';
import house from './images/house.png';
import key from './images/key.png';
import lens from './images/lens.png';
import pencil from './images/pencil.png';
import swatches from './images/swatches.png';

const kinds: Record<string, ImageSourcePropType[]> = {
  book: [book, pencil, swatches],
  find: [lens, house, key],
};

/** The pictures of the loading animation; undefined for the default furniture. */
export const loadingPictures = (kind = ''): ImageSourcePropType[] | undefined => kinds[kind];
