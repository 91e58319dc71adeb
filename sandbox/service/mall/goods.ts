/*
 * Turns a SKU id and an amount from a request into one line of goods. Only the count is taken from
 * the request; name, picture, attributes and price are looked up in the catalogue.
 */
import { number, Refusal, text } from '../endpoint';
import type { Goods } from '../goodsOrder/GoodsOrder';
import { artworkOf, madeVariants } from './artworks';
import { canCarry, customVariants, productOf } from './products';
import type { Variant } from './specs';

/** A SKU's id is the product's, if any, then the artwork's, then one digit for the variant. */
export function goodsOf(skuId: unknown, amount: unknown): Goods {
  // 630561070 splits into product 6305, artwork 6107 and variant 0, while 61150 is artwork 6115
  // with no product. An id of another shape leaves both undefined and ends in the refusal below.
  const [, productId, worksId] = /^(\d{4})?(\d{4})\d$/.exec(text(skuId)) ?? [];
  const work = artworkOf(worksId);
  const product = productOf(productId);
  let variants: Variant[] = [];
  if (work && product && canCarry(product, work)) variants = customVariants(product, work);
  if (work && !productId && !work.isOffSale) variants = madeVariants(work);
  // The whole id must match a variant, so a final digit that stands for nothing on offer is
  // refused.
  const variant = variants.find((candidate) => candidate.skuId === number(skuId));
  if (!work || !variant) throw new Refusal('商品不存在或已下架');
  const count = number(amount);
  if (!Number.isInteger(count) || count < 1 || count > 99) throw new Refusal('购买数量有误');
  return {
    skuId: variant.skuId,
    name: `《${work.name}》${product?.name ?? `${work.style}原作`}`,
    image: variant.picUrl,
    attributes: `${variant.size}/${variant.trim[0]}`,
    price: variant.price,
    count,
    ...(product ? { productId } : { worksId }),
  };
}
