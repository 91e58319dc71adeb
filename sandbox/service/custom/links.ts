/*
 * Builds sample links that open the customising pages with realistic parameters, in place of the
 * screens that would normally pass them. Items are picked from sample solutions when the module
 * loads; the floor views need the world and are made when links is called. Most parameters travel
 * as JSON inside the link, so the large floor views are cut down first.
 */
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { sampleItem } from '../sku/samples';
import { defaultSkuOf, hardItemView } from '../solution/views/items';
import { skuPicture } from '../solution/views/pictures';
import { groupView, softSkuView, switchGroupView } from '../solution/views/skus';
import type { World } from '../World';

/** What the editor opens the floor page with. Solution 3042 recommends its floor as a whole, 3041 does not. */
function floorParams(world: World, solutionId: number) {
  const { item, space } = sampleItem('living', 'tile', solutionId);
  const view = hardItemView(world, item);
  const { floorPavePasteDto, hardItemDefault, replaceType } = view;
  // The fields are picked out of the view and also passed whole as hardSelectionItem. The entrance
  // for halving is hidden for replace type 1 and shown for any other.
  return {
    spaceId: space.spaceDesignId,
    hardItemId: item.itemId,
    lastCategoryId: item.category.id,
    replaceType,
    showHalvingReplaceEntrance: replaceType !== 1,
    defaultHardItem: hardItemDefault,
    floorPavePasteDto,
    hardSelectionItem: view,
  };
}

const curtain = sampleItem('living', 'curtain').item;
const ceiling = sampleItem('living', 'ceiling');
const kitchen = sampleItem('kitchen', 'baseCabinet').item;
const shelf = sampleItem('living', 'bookshelf').item;
const switches = sampleItem('whole', 'switches');
/**
 * Unlike the items above, this is a SKU, because the big-image page needs its crafts and a picture
 * for each of them.
 */
const tile = defaultSkuOf(sampleItem('living', 'tile').item);
/**
 * Passed as both the default and the selected ceiling, so the page opens with nothing changed.
 */
const ceilingGroup = groupView(ceiling.item, defaultSkuOf(ceiling.item));
/**
 * Both the default and the replacement cloth in the link to the material selection, which
 * therefore starts from the curtain's own cloth.
 */
const cloth = { materialId: curtain.skuId };

/** Without what the page doesn't read: the link would be too long for an address. */
const shortened = (params: object): object =>
  JSON.parse(JSON.stringify(params, (key, value) => (unread.includes(key) ? undefined : value)));
/**
 * The replacer returns undefined for these keys, and JSON.stringify then leaves them out at any
 * depth, also within floorPavePasteDto and hardSelectionItem. Adding a key that a page does read
 * would remove it from the floor links without an error. The list may stand below shortened
 * because that function first runs from links, after the module has loaded.
 */
const unread = [
  'hardProcessList',
  'hardItemDefault',
  'craftDesc',
  'hardSelectionDesc',
  'processImage',
  'headImage',
];

export function links(world: World): SampleLinks {
  // Two floors are needed to open the ground page with each way of recommending a floor.
  const floor = floorParams(world, 3042);
  const plainFloor = floorParams(world, 3041);
  // The wave line page gets its data from the plain floor, while the design page below takes both
  // space and area list from the other. Each pair must come from one solution, or the space
  // wouldn't fit the floor.
  const { spaceId, floorPavePasteDto } = plainFloor;
  const { areaSkuListQueryList } = floor.hardSelectionItem;
  // The ids have to agree with the handlers: componentId 10 is the cloth's id in the curtain
  // handlers, and the cabinet links name each part of the kitchen as its own default, so they open
  // without a replacement. The links to the cabinet detail page also send the part's name, which
  // the handler prefers to the category's.
  return [
    { link: jsonLink('decoration/CustomGroundPage', shortened(floor)), allows: ['never ends loading'] },
    {
      link: jsonLink('decoration/CustomGroundPage', shortened(plainFloor)),
      allows: ['never ends loading'],
    },
    jsonLink('decoration/CustomGroundWaveLinePage', shortened({ spaceId, floorPavePasteDto })),
    jsonLink('decoration/CustomGroundDesignPage', { data: { spaceId: floor.spaceId, areaSkuListQueryList } }),
    jsonLink('decoration/CustomGroundBigImagePage', {
      showBigImgurls: tile.category.crafts.map(({ craftId }) => skuPicture(tile, craftId)),
      showBigImgdescs: tile.category.crafts.map(({ name }) => `地砖${name}，含人工与辅料`),
      processNames: tile.category.crafts.map(({ name }) => name),
      topNumIndex: 1,
    }),
    jsonLink('decoration/CurtainMaterialsPage', {
      softItemDefault: groupView(curtain, defaultSkuOf(curtain)),
      defaultGroupId: curtain.skuId,
      replaceGroupId: curtain.skuId,
      freeAble: 1,
    }),
    jsonLink('decoration/CurtainMaterialsSelectPage', {
      defaultGroupId: curtain.skuId,
      freeAble: 1,
      info: {
        componentId: 10,
        componentCategoryName: '布帘',
        defaultMaterial: cloth,
        replaceMaterial: cloth,
      },
    }),
    `rn://decoration/CurtainSkuDetailPage?type=1&groupId=${curtain.skuId}`,
    jsonLink('decoration/CustomCeilingPage', {
      spaceId: ceiling.space.spaceDesignId,
      defaultGroupId: ceilingGroup.groupId,
      defaultHardItem: ceilingGroup,
      hardItemSelected: ceilingGroup,
    }),
    jsonLink('decoration/CustomAmbryPage', {
      title: kitchen.name,
      headerImage: skuPicture(defaultSkuOf(kitchen.parts[0])),
      queryList: kitchen.parts.map(({ skuId }) => ({
        groupId: skuId,
        defaultGroupId: skuId,
        defaultGroupNum: 1,
      })),
    }),
    {
      link: jsonLink('decoration/CustomAmbryDetailPage', {
        title: kitchen.name,
        queryList: kitchen.parts.map(({ skuId, name }) => ({ groupId: skuId, cabinetTypeName: name })),
      }),
      allows: ['never ends loading'],
    },
    jsonLink('decoration/SoftCustomSelectPage', {
      title: shelf.name,
      skuId: shelf.skuId,
      softItemDefault: softSkuView(shelf, defaultSkuOf(shelf)),
    }),
    jsonLink('decoration/CombinationSwitchList', {
      spaceId: switches.space.spaceDesignId,
      hardSelectionItem: { skuGroupVoDefault: switchGroupView(switches.item, defaultSkuOf(switches.item)) },
    }),
    `rn://decoration/CombinationSwitchDetail?skuGroupId=${switches.item.skuId}`,
  ];
}
