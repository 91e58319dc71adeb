/*
 * Answers the mall's detail requests for an artwork, a product, and the pairing of the two. Ids
 * from a request pass through existing, which turns a failed lookup into a refusal, and canCarry
 * decides which pairings are offered. Variants reach the client in the form that specOf builds.
 * The artwork and product requests also raise a visit count, which is kept per world.
 */
import { Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { pageOf } from '../page';
import { type World, worldPart } from '../World';
import { artworkOf, artworks, artworkVariants, madeVariants } from './artworks';
import { artistInfo, artworkRow, hasStyle, styleTypes } from './browse';
import { canCarry, customVariants, priceAt, productOf, products } from './products';
import { specOf, trims } from './specs';
import { stockOf } from './stock';

const visits = worldPart(() => new Map<number, number>());

function countVisit(world: World, id: number): number {
  // An id without a count starts at a figure between 200 and 1999 worked out from the id, so it is
  // the same in each new world. For 6305, 6305 * 137 % 1800 is 1585, so the start is 1785 and the
  // first visit returns 1786.
  const count = (visits(world).get(id) ?? 200 + ((id * 137) % 1800)) + 1;
  visits(world).set(id, count);
  return count;
}

function existing<Found>(found: Found | undefined): Found {
  if (!found) throw new Refusal('商品不存在');
  return found;
}

const article = (texts: string[], pictures: string[]) =>
  [
    ...texts.map((text) => `<p style="padding:0 10px 12px">${text}</p>`),
    ...pictures.map((address) => `<img src="${address}">`),
  ].join('');

export const details: Handlers = {
  '/DovraMall/queryArtInfo': ({ worksId }, { world }) => {
    const work = existing(artworkOf(worksId));
    // Empty for a work that is off sale or exclusive. Then minPrice below is the work's own price
    // and skuCount is 0.
    const carriers = products.filter((product) => canCarry(product, work));
    const inRoom = `picture://art-room/${work.id}`;
    // Sizes and colours come from all of the artwork's variants, but only those of madeVariants
    // get a SKU entry. onlineStatus is 1 for a work that is off sale and 0 otherwise.
    return {
      ...specOf(artworkVariants(work), 'specificationId', madeVariants(work)),
      worksName: work.name,
      worksPicList: [work.image, `picture://art-product/frame/${work.id}`, inRoom],
      minWorksPrice: work.price,
      minPrice: Math.min(work.price, ...carriers.map(({ price }) => price)),
      visitNum: countVisit(world, work.id),
      worksSize: work.size,
      styleName: work.style,
      inventoryCount: stockOf(world, work),
      skuCount: carriers.flatMap((product) => customVariants(product, work)).length,
      onlineStatus: work.isOffSale ? 1 : 0,
      introductionHtml: article(
        [work.description, '附艺术家签名收藏证书，装裱后以木箱发出。'],
        [work.image, inRoom],
      ),
      artistInfo: artistInfo(work.artist),
      specialFlag: 0,
    };
  },
  '/DovraMall/queryProductInfo': ({ productId }, { world }) => {
    const product = existing(productOf(productId));
    // The last size is the dearest, so it gives maxPrice. Math.max covers a product with no sizes,
    // where the index would be -1 and the price would fall below the base price.
    return {
      productId: product.id,
      productName: product.name,
      productPicUrl: product.pictures,
      minPrice: product.price,
      maxPrice: priceAt(product, Math.max(0, product.sizes.length - 1)),
      visitNum: countVisit(world, product.id),
      specialFlag: product.special ? 1 : 0,
      specialDesc: product.special,
      productDetail: article([product.description], product.pictures),
      onlineStatus: product.isOffSale ? 1 : 0,
      skuCount: product.sizes.length * trims[product.trim].length,
    };
  },
  '/DovraMall/queryCustomProductInfo': ({ worksId, productId }) => {
    const [product, work] = [existing(productOf(productId)), existing(artworkOf(worksId))];
    // goodsOf applies the same test, so a pairing refused here could not be bought by its SKU id
    // either.
    if (!canCarry(product, work)) throw new Refusal('该作品暂不支持此定制');
    return { ...specOf(customVariants(product, work), 'skuId'), specialFlag: product.special ? 1 : 0 };
  },
  '/DovraMall/queryArtListByProductId': ({ worksId, productId, styleIdList, pageNo, pageSize }) => {
    // totalSize counts the rows before paging, so the client learns the full number from any page.
    const paged = <Row>(rows: Row[]) => ({
      list: pageOf(rows, pageNo, pageSize).items,
      totalSize: rows.length,
    });
    // The product wins if both ids are sent. With a product the list holds artworks, and without
    // one it holds the products that can carry the given artwork.
    if (productId) {
      const product = existing(productOf(productId));
      const fitting = artworks.filter((work) => canCarry(product, work) && hasStyle(work, styleIdList));
      return { ...paged(fitting.map(artworkRow)), styleTypeDtos: styleTypes };
    }
    const work = existing(artworkOf(worksId));
    // Taking the first variant's picture relies on the filter: canCarry demands a blank, and the
    // products with a blank all have at least one size.
    const rows = products
      .filter((product) => canCarry(product, work))
      .map((product) => ({
        productId: product.id,
        productName: product.name,
        productPicUrl: [customVariants(product, work)[0].picUrl],
        minPrice: product.price,
      }));
    return { ...paged(rows), styleTypeDtos: [] };
  },
};
