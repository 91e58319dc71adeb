/*
 * Composes the guide's cards from a solution as designed: no changes are passed on, so colours,
 * materials and room texts come from the default goods. All goods are gathered once for the colour
 * and material samples, then looked up again room by room for the descriptions.
 */
import type { World } from '../../World';
import { goodsOf } from '../changes';
import { ideas } from '../designs/ideas';
import { isSoft } from '../designs/items';
import type { Solution } from '../designs/solutions';
import { roomPicture, skuPicture } from './pictures';

/**
 * Judges by the green channel alone, characters 3 and 4 of '#rrggbb'. '#423f3d' has 3f, which is
 * 63 and dark; '#f3ead8' has ea, which is 234 and not.
 */
const isDark = (hex: string) => Number.parseInt(hex.slice(3, 5), 16) < 160;

/** What the guide's cards tell about a solution before its detail opens. */
export function guideView(world: World, { name, style, designs }: Solution, customerName: string) {
  // The first design stands for the living room, so the order of `designs` matters here.
  const [living] = designs;
  const skus = designs.flatMap((design) => goodsOf(world, design).map(({ sku }) => sku));
  // Gives the first SKU of each category in the order of the keys. A category that the solution
  // lacks is left out, so the lists can be shorter than the keys.
  const samples = (...keys: string[]) =>
    keys.flatMap((key) => skus.find(({ category }) => category.key === key) ?? []);
  const background = `picture://backdrop/${style.key}`;
  return {
    name: customerName,
    dnaVideoUrl: 'media://design.webm',
    dnaBackgroundPic: background,
    livingRoomPic: roomPicture(world, living),
    prospectPictureList: designs.slice(0, 3).map((design) => ({ pictureURL: roomPicture(world, design) })),
    designIdea: `“${name}”：${ideas[style.key].text}`,
    audioFrequencyUrl: 'media://voice-designer.wav',
    colorDiagramUrl: roomPicture(world, living, { viewId: 2 }),
    colorTextList: samples('paint', 'sofa', 'coffeeTable', 'armchair').map(({ color }) => ({
      color: color.hex,
      wordColor: isDark(color.hex) ? '#ffffff' : '#423f3d',
      colorText: color.name,
    })),
    colorEssay: ideas[style.key].colors,
    materialDiagramUrl: roomPicture(world, designs.find(({ room }) => room.kind === 'bedroom') ?? living, {
      viewId: 2,
    }),
    materialList: samples('woodFloor', 'tile', 'wallpaper', 'curtain').map((sku) => ({
      materialUrl: skuPicture(sku),
      materialName: sku.category.models[sku.model],
    })),
    dnaDto: { characterRgb: '#f3ead8', dnaBackgroundUrl: background },
    roomList: designs.map((design) => {
      const goods = goodsOf(world, design);
      const furniture = goods.filter(({ item }) => isSoft(item));
      // Three soft goods or more: the first three are named. Otherwise the choice falls on the end
      // of the full list: of ten goods, the seventh to ninth. A room with three goods or fewer
      // names them all.
      const named = (furniture.length > 2 ? furniture : goods.slice(-4)).slice(0, 3);
      const list = named.map(({ sku }) => sku.color.name + sku.category.models[sku.model]).join('、');
      return {
        roomName: design.room.markName,
        roomPictureUrl: roomPicture(world, design),
        roomDescription: `约${design.room.area}㎡，搭配${list}。`,
      };
    }),
  };
}
