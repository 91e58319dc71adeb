/*
 * Builds the content behind shared links to an artwork, a product or an artist, as a title, lines
 * of text and pictures. Each method is named after the page in the link and gets the link's query.
 * What cannot be shown is answered with a page that says so.
 */
import { artists } from '../pictures/art/paintings';
import { artworkOf } from './artworks';
import { worksBy } from './browse';
import { productOf } from './products';

type Query = Record<string, string | undefined>;

/**
 * Has the same shape as a real page, with empty lists, so the reader needs no separate case for
 * it.
 */
const gone = (title: string) => ({ title, lines: [], pictures: [] });

/** What a friend sees behind the mall's shared links. */
export const sharedMallPages = {
  ArtProductDetailWeb({ worksId }: Query) {
    const work = artworkOf(worksId);
    // Unknown and off sale look the same to the visitor.
    if (!work || work.isOffSale) return gone('商品已下架');
    return {
      title: work.name,
      lines: [`¥${work.price}`, `${work.artist.name}/${work.size}/${work.style}`, work.description],
      pictures: [work.image, `picture://art-room/${work.id}`],
    };
  },
  ProductDetailWeb({ productId }: Query) {
    const product = productOf(productId);
    if (!product || product.isOffSale) return gone('商品已下架');
    return {
      title: product.name,
      lines: [`¥${product.price}起`, product.description],
      pictures: product.pictures,
    };
  },
  ArtistDetailWeb({ artistId }: Query) {
    // Query values are text, so the numeric id is converted before the strict comparison. An
    // absent artistId matches nobody.
    const artist = artists.find(({ id }) => String(id) === artistId);
    if (!artist) return gone('艺术家不存在');
    return {
      title: artist.name,
      lines: [artist.introduction, artist.story],
      pictures: worksBy(artist).map(({ image }) => image),
    };
  },
};
