/*
 * Lists sample links to the mall's screens, some of them carrying ids of artworks, products,
 * categories or an artist.
 */
import { jsonLink, type SampleLinks } from '../sampleLinks';

/**
 * ids is itself JSON text, such as [{"artCategoryId":72}]. The numbers used below follow from a
 * category's place in categories, 71 + 1 and 71 + 9, so reordering that list changes what these
 * links open.
 */
const category = (name: string, artCategoryId: number) =>
  jsonLink('mall/ArtCustomizationList', { category: name, ids: JSON.stringify([{ artCategoryId }]) });

export const links: SampleLinks = [
  'rn://mall/Home',
  'rn://home/Mall',
  'rn://mall/ArtworkList',
  'rn://mall/ArtWorkSearchModal',
  'rn://mall/ArtProductDetail?worksId=6101',
  'rn://mall/ArtProductDetail?worksId=6111',
  'rn://mall/ArtProductDetail?worksId=6114',
  'rn://mall/ArtistDetail?artistId=502',
  'rn://mall/ArtCustomization',
  category('布艺', 72),
  category('瓷板', 80),
  'rn://mall/ProductDetail?productId=6305',
  'rn://mall/CustomizationProduct?productId=6303',
  'rn://mall/CustomizationProduct?worksId=6107',
  'rn://mall/OrderList',
  'rn://mall/OrderDetail',
];
