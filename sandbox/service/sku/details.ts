import type { ServiceItem } from '@/module/decoration/decorate/types';
import { chosenOptions, recipeOf } from '../custom/recipes';
import { findSwitchPiece } from '../custom/switches';
import { number, Refusal } from '../endpoint';
import type { Handlers } from '../handlers';
import { findSku } from '../solution/catalogue/catalogue';
import { fullNameOf } from '../solution/catalogue/skus';
import { skuPicture } from '../solution/views/pictures';
import { serviceItemList } from '../solution/views/spaces';
import { attributesOf, describe, detailHtml, picturesOf } from './descriptions';

const WITHDRAWN = 2;

const serviceDetail = ({ skuName, skuImage, secondCategoryName, priceDesc }: ServiceItem) => ({
  images: [{ url: skuImage }],
  imageUrl: skuImage,
  productName: skuName,
  spuName: skuName,
  categoryName: secondCategoryName,
  desc: `${skuName}由Kelvra统一提供，无需另行预约。`,
  attributes: [{ key: '费用', value: priceDesc }],
  lastCategoryId: undefined,
  lastCategoryName: skuName,
  measure: undefined,
  customItemList: [],
  craftVoList: [],
  detailContent: '',
});

export const detailHandlers: Handlers = {
  '/sku/detail': ({ skuId }, { world }) => {
    const service = serviceItemList.find((item) => item.skuId === number(skuId));
    if (service) return serviceDetail(service);
    const sku = findSku(world, skuId) ?? findSwitchPiece(skuId);
    if (!sku || sku.isOffShelf) throw new Refusal('该商品已下架', WITHDRAWN);
    const { category } = sku;
    const info = chosenOptions(recipeOf(world, sku))
      .filter(({ parent }) => !parent)
      .map(({ property, option }) => ({
        name: property.name,
        value: option.name,
        attrs: chosenOptions(recipeOf(world, sku))
          .filter(({ parent }) => parent === property)
          .map((followUp) => ({ info: [{ name: followUp.property.name, value: followUp.option.name }] })),
      }));
    return {
      images: picturesOf(sku).map((url) => ({ url })),
      imageUrl: skuPicture(sku),
      productName: fullNameOf(sku),
      spuName: sku.name,
      categoryName: category.name,
      lastCategoryId: category.id,
      lastCategoryName: category.name,
      desc: describe(sku),
      attributes: attributesOf(sku).map(([key, value]) => ({ key, value })),
      measure: sku.size,
      customItemList: info.length ? [{ title: '定制项目', info }] : [],
      craftVoList: category.crafts.map(({ craftId, name }) => ({
        craftName: name,
        url: skuPicture(sku, craftId),
        desc: `${category.name}${name}，含人工与辅料，由专业工人按工艺标准施工，完工后逐项验收。`,
      })),
      detailContent: detailHtml(sku),
    };
  },
};
