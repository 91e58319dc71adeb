import { jsonLink, type SampleLinks } from '../sampleLinks';
import type { CategoryKey } from '../solution/catalogue/categories';
import type { RoomKind } from '../solution/designs/rooms';
import { defaultSkuOf } from '../solution/views/items';
import { defaultHardSkuView, softSkuView } from '../solution/views/skus';
import { sampleItem } from './samples';

function furniture(roomKind: RoomKind, key: CategoryKey) {
  const { item, space } = sampleItem(roomKind, key);
  const sku = softSkuView(item, defaultSkuOf(item));
  return {
    softItemName: item.name,
    softItemDefault: sku,
    softItemSelected: sku,
    softSelectionInfo: space,
    spaceSelectionInfo: space,
    spaceId: space.spaceDesignId,
  };
}

function material(roomKind: RoomKind, key: CategoryKey) {
  const { item, space } = sampleItem(roomKind, key);
  const isFromWhole = roomKind === 'whole';
  return {
    hardItemName: item.name,
    hardItemId: item.itemId,
    hardItemSelected: defaultHardSkuView(item),
    spaceId: space.spaceDesignId,
    classifyId: item.category.id,
    lastCategoryId: item.category.id,
    isStandardItem: 1,
    isFromWhole,
    supportFiltrate: !isFromWhole,
  };
}

const mattress = furniture('bedroom', 'mattress');
const lamp = furniture('living', 'pendant');
const sofa = furniture('living', 'sofa');
const keepsLoading = ['never ends loading'];

export const links: SampleLinks = [
  jsonLink('decoration/DecorateSoftSelectionItemPage', sofa),
  {
    link: jsonLink('decoration/DecorateHardSelectionItemPage', material('bedroom', 'woodFloor')),
    allows: keepsLoading,
  },
  {
    link: jsonLink('decoration/DecorateHardSelectionItemPage', material('whole', 'heating')),
    allows: keepsLoading,
  },
  jsonLink('decoration/MoreSoftSelectPage', sofa),
  jsonLink('decoration/MoreSoftSelectPage', {
    ...mattress,
    directTo: true,
    itemType: 2,
    mattress: mattress.softItemDefault,
    bed: furniture('bedroom', 'bed').softItemDefault,
  }),
  jsonLink('decoration/LampMoreSoftSelectPage', {
    ...lamp,
    directTo: true,
    freeAble: 1,
    mattress: lamp.softItemDefault,
  }),
  { link: 'rn://decoration/SoftSkuDetailPage?skuId=1101020', allows: keepsLoading },
  {
    link: jsonLink('decoration/SoftSkuDetailPage', { skuId: 1402020, furnitureType: 3 }),
    allows: keepsLoading,
  },
  { link: 'rn://decoration/HardSkuDetailPage?skuId=2101020', allows: keepsLoading },
];
