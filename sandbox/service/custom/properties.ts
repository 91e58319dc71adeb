import { swatchAddress } from '../pictures/address';
import type { Swatch } from '../pictures/swatches';
import type { CategoryKey } from '../solution/catalogue/categories';

export interface Option {
  name: string;
  /** Yuan on top of the base SKU's price. */
  fee: number;
  picture: string;
  /** Leaves the part out. */
  isNone: boolean;
  /** Asked only when this option is chosen. */
  followUp?: Property;
}

/** Something to choose about a made-to-measure product. The first option is the standard and costs nothing. */
export interface Property {
  id: number;
  name: string;
  options: Option[];
}

type Row = [name: string, fee: number, color: string, followUp?: Property];

const property = (id: number, name: string, swatch: Swatch, ...rows: Row[]): Property => ({
  id,
  name,
  options: rows.map(([option, fee, color, followUp]) => ({
    name: option,
    fee,
    picture: swatchAddress(color ? swatch : 'none', color || 'c9c5bf'),
    isNone: !color,
    followUp,
  })),
});

// biome-ignore format: a table
export const sheer = property(11, '纱帘', 'cloth', ['素白幻影纱', 0, 'f3f1ec'], ['亚麻肌理纱', 129, 'e4dac6'], ['雾灰金刚纱', 189.5, 'cfd3d6'], ['刺绣花纱', 268, 'f0dfd8'], ['不需要纱帘', 0, '']);
// biome-ignore format: a table
export const rod = property(12, '罗马杆', 'rod', ['象牙白铝合金杆', 0, 'd9d3c5'], ['哑光黑铁艺杆', 60, '3b3e43'], ['拉丝黄铜杆', 158, 'c69d60'], ['胡桃木纹杆', 96, '7a5638']);
export const hooks = property(13, '挂钩辅料', 'handle', ['静音挂钩与绑带', 0, 'b9bec2']);

// biome-ignore format: a table
const varnish = property(21, '漆面', 'wood', ['哑光清漆', 0, 'c9a273'], ['木蜡油', 160, 'b98a55'], ['钢琴烤漆', 420, '8f6238']);
// biome-ignore format: a table
const timber = property(22, '木种', 'wood', ['白橡木', 0, 'd9b585', varnish], ['樱桃木', 380, '935b38', varnish], ['黑胡桃', 860, '4d382b', varnish]);
// biome-ignore format: a table
export const body = property(23, '基材', 'wood', ['标准板材', 0, 'e2cdb0'], ['加厚多层板', 260, 'c2955f'], ['纯实木', 980, 'a88361', timber]);
// biome-ignore format: a table
export const edge = property(24, '封边', 'wood', ['同色封边', 0, 'd8c3a3'], ['激光封边', 120, 'ece6db'], ['金属包边', 239.9, 'c9ab76']);
// biome-ignore format: a table
export const handle = property(25, '拉手', 'handle', ['银色长拉手', 0, 'b9bec2'], ['哑光黑拉手', 48, '3b3e43'], ['黄铜拉手', 126.5, 'c69d60'], ['免拉手', 180, '']);
// biome-ignore format: a table
const hinge = property(26, '铰链', 'hinge', ['标准铰链', 0, 'b9bec2'], ['液压缓冲铰链', 168, '6a6d72']);
// biome-ignore format: a table
export const board = property(27, '柜体板材', 'wood', ['颗粒板', 0, 'e2cdb0'], ['多层实木', 460, 'c2955f'], ['欧松板', 320, 'd9b585'], ['无醛生态板', 680, 'a88361']);
// biome-ignore format: a table
const worktop = property(28, '台面', 'stone', ['纯白石英石', 0, 'eceae5'], ['云雾灰石英石', 360, 'c3c8c7'], ['鱼肚白岩板', 1280, 'ddd8d1'], ['深空灰岩板', 1380, '77797d']);

const furniture = [body, edge, handle, hinge];
const cabinet = [board, handle, hinge];

export const propertiesByCategory: Partial<Record<CategoryKey, Property[]>> = {
  curtain: [sheer, rod, hooks],
  bookshelf: furniture,
  sideboard: furniture,
  desk: furniture,
  baseCabinet: [worktop, ...cabinet],
  wallCabinet: cabinet,
  wardrobe: cabinet,
  topCabinet: cabinet,
};

export const isHardware = (entry: Property) => entry === handle || entry === hinge;

export const optionId = (entry: Property, option: Option) => entry.id * 100 + entry.options.indexOf(option);
