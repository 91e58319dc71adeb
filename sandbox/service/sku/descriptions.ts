import type { Sku } from '../solution/catalogue/skus';
import { skuPicture } from '../solution/views/pictures';

export const describe = ({ brand, series, material, color, style, category }: Sku) =>
  `${brand}${series}${category.name}，选用${material}，${color.name ? `${color.name}的色调耐看好搭配，` : ''}适合${style.name}风格的家。`;

export const attributesOf = (sku: Sku): [name: string, value: string][] => [
  ['品牌', sku.brand],
  ['系列', sku.series],
  ['风格', sku.style.name],
  ['材质', sku.material],
  ...(sku.color.name ? [['颜色', sku.color.name] satisfies [string, string]] : []),
  ['规格', sku.size === '其他' ? '按现场尺寸' : `${sku.size}mm`],
];

/** The SKU on its own, then laid or installed in each other way. */
export const picturesOf = (sku: Sku) => [
  skuPicture(sku),
  ...sku.category.crafts.slice(1).map(({ craftId }) => skuPicture(sku, craftId)),
];

export const detailHtml = ({ brand, material }: Pick<Sku, 'brand' | 'material'>) =>
  [
    `<p><b>用料</b></p><p>${material}，出厂前逐批检测，环保指标符合国家标准。</p><br>`,
    '<p><b>配送与安装</b></p><p>随整屋订单统一配送，由专业师傅上门安装，无需另行预约。</p><br>',
    `<p><b>售后</b></p><p>${brand}提供两年质保，可在App内一键报修。</p>`,
  ].join('');
