import { jsonLink, type SampleLinks } from '../sampleLinks';
import { type CategoryKey, categories } from '../solution/catalogue/categories';
import { seededSkuOf, skuIdOf } from '../solution/catalogue/skus';
import { sumOf } from '../solution/money';
import { skuPicture } from '../solution/views/pictures';

const editor = 'rn://decoration/DecorateSelectionPage';

const packageOf = (id: number, packageName: string, keys: CategoryKey[]) => {
  const skus = keys.map((key) => seededSkuOf(skuIdOf(categories[key], id)));
  return {
    id,
    packageId: id,
    packageName,
    packageUrl: skuPicture(skus.at(-1)!),
    quantities: skus.length,
    totalPrice: sumOf(skus.map(({ price }) => price)),
    roomHardSkuList: skus.map((sku) => ({
      hardItemHeadImage: skuPicture(sku),
      hardItemShortName: sku.name,
      quantities: 1,
      color: sku.color.name,
      pvs: sku.size,
      unitStr: '个',
    })),
  };
};

const packages = [
  packageOf(1, '舒适标准包', ['airConditioner', 'freshAir']),
  packageOf(2, '舒适净水包', ['airConditioner', 'freshAir', 'waterFilter']),
  packageOf(3, '精简包', ['airConditioner']),
];

export const links: SampleLinks = [
  `${editor}?programId=3042&orderId=10013633&solutionVersionId=7300000000000000005`,
  `${editor}?programId=3043&orderId=10013633&solutionVersionId=7300000000000000002`,
  { link: `${editor}?programId=3031&orderId=10013902`, user: 'partner' },
  {
    link: `${editor}?programId=3031&orderId=10013902&readingMode=true&gradeId=1&upGradeCouponAmount=3000`,
    user: 'partner',
  },
  'rn://decoration/DecorateDesignPage?orderId=10013633&optType=1',
  { link: 'rn://decoration/DecorateDesignPage?orderId=10013902&optType=0', user: 'partner' },
  'rn://decoration/DecorateDesignPage?decorateType=1&optType=0',
  jsonLink('decoration/HardSelectionPackagePage', {
    hardItemName: '舒适家居包',
    hardPackageList: packages,
    hardPackageDefault: packages[0],
    hardPackageSelected: { id: 1 },
  }),
];
