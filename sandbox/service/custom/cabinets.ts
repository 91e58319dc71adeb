/*
 * Lets a customer configure cabinets by door, body options and hardware, and turns the choice into
 * a SKU of its own. The query sends the choices of a cabinet with the current ones selected; the
 * save takes the selected codes back, makes a SKU from them and prices it against the slot's
 * default. The detail query then reads the recipe back out of that SKU. Query and save rely on the
 * same order: the door comes first in dataList.
 */
import type { CabinetProperty } from '@/module/decoration/custom/types';
import { type Body, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { offersFor, slotOfDefault } from '../sku/slots';
import { askedSku } from '../solution/catalogue/catalogue';
import type { Sku } from '../solution/catalogue/skus';
import type { Item } from '../solution/designs/items';
import { sumOf } from '../solution/money';
import { priceDiffOf } from '../solution/prices';
import { listOf } from '../solution/requests';
import { defaultSkuOf } from '../solution/views/items';
import { skuPicture } from '../solution/views/pictures';
import type { World } from '../World';
import { isHardware, optionId, type Property } from './properties';
import { chosenOptions, make, optionOf, propertiesOf, type Recipe, recipeOf } from './recipes';

// The door of a cabinet is the SKU that it is made from; its code is that SKU's id.

const DOOR = '门板';
/**
 * Drops the category from the model's name, so that a white 平板地柜 in the category 地柜 is called
 * 白色平板.
 */
const doorName = ({ category, model, color }: Sku) =>
  `${color.name}${category.models[model].replace(category.name, '')}`;

/**
 * Offers the first nine SKUs for the slot and adds the current base, so that the selected door is
 * in the list even if it ranks lower. The Set keeps a base that is already among the nine from
 * appearing twice. Selected and default can differ: the first follows the recipe, the second the
 * SKU that the slot came with.
 */
function doors(item: Item, { base }: Recipe): CabinetProperty {
  const offered = new Set([...offersFor(item).slice(0, 9), base]);
  return {
    propertyName: DOOR,
    selectPropertyValueCode: String(base.skuId),
    optionList: [...offered].map((sku) => ({
      propertyValueCode: String(sku.skuId),
      propertyValue: doorName(sku),
      propertyUrl: skuPicture(sku),
      isDefault: sku.skuId === item.skuId ? 1 : 0,
    })),
  };
}

/**
 * The first option of a property is its standard one, whatever the recipe has selected. Codes are
 * sent as strings and turned back into numbers on saving.
 */
const propertyView = (recipe: Recipe, property: Property): CabinetProperty => ({
  propertyName: property.name,
  selectPropertyValueCode: String(optionId(property, optionOf(recipe, property))),
  optionList: property.options.map((option, index) => ({
    propertyValueCode: String(optionId(property, option)),
    propertyValue: option.name,
    propertyUrl: option.picture,
    isDefault: index === 0 ? 1 : 0,
  })),
});

/**
 * Stamps each option with the list it belongs to (1 for dataList, 2 for componentDataList) and the
 * position of its property there, so that an option on its own still tells where it came from.
 */
const addressed = (type: number, properties: CabinetProperty[]) =>
  properties.map((property, index) => ({
    ...property,
    optionList: property.optionList?.map((option) => ({ ...option, type, index })),
  }));

function saveCabinet(world: World, entry: Body) {
  const item = slotOfDefault(entry.defaultGroupId, entry.defaultGroupNum);
  // Joins both lists and takes the first code as the door, the rest as option ids. With codes 501
  // and 11 in dataList and 21 in componentDataList, the door is 501 and the options are 11 and 21.
  // Putting anything before the door in the query would break this.
  const [door, ...optionIds] = [...listOf(entry.dataList), ...listOf(entry.componentDataList)].map(
    ({ selectPropertyValueCode }) => number(selectPropertyValueCode),
  );
  // Goes through the recipe so that a door code naming a customised SKU still leads to the plain
  // one beneath it.
  const { base } = recipeOf(world, askedSku(world, door));
  // The door code comes from the request, so a door of another kind of cabinet has to be refused
  // here.
  if (base.category !== item.category) throw new Refusal(`${base.name}不适用于${item.name}`);
  return { item, group: make(world, { base, optionIds }) };
}

export const cabinetHandlers: Handlers = {
  '/productprogram/queryCabinetPropertyList': ({ queryList }, { world }) => {
    const cabinetDataDtoList = listOf(queryList).map(({ groupId, defaultGroupId, defaultGroupNum }) => {
      // The slot is found by its default group, while the recipe comes from groupId, the group
      // chosen at present.
      const item = slotOfDefault(defaultGroupId, defaultGroupNum);
      const recipe = recipeOf(world, askedSku(world, groupId));
      // Splits the properties in two, so that hardware goes to componentDataList and the others
      // follow the door in dataList.
      const views = (wantsHardware: boolean) =>
        propertiesOf(recipe.base)
          .filter((property) => isHardware(property) === wantsHardware)
          .map((property) => propertyView(recipe, property));
      return {
        cabinetType: item.category.id,
        cabinetTypeName: item.name,
        defaultGroupId: defaultSkuOf(item).skuId,
        defaultGroupNum: item.quantity,
        dataList: addressed(1, [doors(item, recipe), ...views(false)]),
        componentDataList: addressed(2, views(true)),
      };
    });
    const cabinetTypeNameJoin = cabinetDataDtoList.map(({ cabinetTypeName }) => cabinetTypeName).join('、');
    return { cabinetTypeNameJoin, cabinetDataDtoList };
  },

  '/customGoods/curtain/batchSaveGroup': ({ cabinetDataDtoList }, { world }) => {
    const saved = listOf(cabinetDataDtoList).map((entry) => saveCabinet(world, entry));
    // An empty list has to stop here, because the reply takes its texture and colour from the
    // first saved cabinet.
    if (!saved.length) throw new Refusal('没有可保存的柜体');
    const appGroupSimpleInfoList = saved.map(({ item, group }) => ({
      cabinetType: item.category.id,
      defaultGroupId: item.skuId,
      groupId: group.skuId,
      groupName: group.name,
      groupImage: skuPicture(group),
      priceDifferences: priceDiffOf(item, group),
    }));
    return {
      appGroupSimpleInfoList,
      totalPriceDifferences: sumOf(appGroupSimpleInfoList.map(({ priceDifferences }) => priceDifferences)),
      texture: saved[0].group.material,
      colour: saved[0].group.color.name,
    };
  },

  '/customGoods/curtain/queryGroupListDetailByGroupListForCabinet': ({ queryList }, { world }) =>
    listOf(queryList).map(({ groupId, cabinetTypeName }) => {
      const group = askedSku(world, groupId);
      const groupImage = skuPicture(group);
      // The remark compares the option objects themselves, so it relies on chosenOptions returning
      // the very objects held in property.options.
      const options = chosenOptions(recipeOf(world, group)).map(({ property, option }) => ({
        propertyName: property.name,
        propertyValue: option.name,
        imageUrl: option.picture,
        remark: option === property.options[0] ? '标配' : '定制',
      }));
      const door = {
        propertyName: DOOR,
        propertyValue: doorName(group),
        imageUrl: groupImage,
        remark: group.material,
      };
      // A missing or empty name in the request gives way to the category's name.
      return {
        cabinetTypeName: text(cabinetTypeName) || group.category.name,
        groupList: [{ groupName: group.name, groupImage, propertyList: [door, ...options] }],
      };
    }),
};
