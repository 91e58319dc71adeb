import { expect, test, vi } from 'vitest';
import { softCabinet } from '../../decorate/kinds/cabinet';
import type { Group, ProductRow } from '../../decorate/types';
import { goSkuDetailPage } from './goSkuDetailPage';

const space = { spaceDesignId: 7, solutionRoomPicVoList: [], hardSkuList: [], softSkuList: [] };
const replaceBomList = [
  { bomGroupDefault: { groupId: 1, itemCount: 2 }, bomGroupSelect: { groupId: 3 } },
  { bomGroupDefault: { groupId: 4 } },
];
const entries = (...ids: number[]) => ids.map((hardSelectionId) => ({ hardSelectionId }));
const paved = (...ids: number[]) => ({
  replaceType: 1,
  floorPavePasteDto: { hardItemDefaultList: entries(1, 2), hardItemSelectedList: entries(...ids) },
});

test.for<[boolean, Partial<ProductRow>, string, object]>([
  [true, { itemType: 2 }, 'CurtainSkuDetailPage', { groupId: 9, type: 1 }],
  [false, { itemType: 2, furnitureType: 1 }, 'SoftSkuDetailPage', { skuId: 9, furnitureType: 1 }],
  [true, { furnitureType: 3 }, 'SoftSkuDetailPage', { furnitureType: 3 }],
  [true, { skuId: null, hardSelectionId: 8 }, 'HardSkuDetailPage', { skuId: 8 }],
  [true, { itemType: -1 }, 'CombinationSwitchDetail', { skuGroupId: 9 }],
  [true, { floorPavePasteDto: {}, replaceType: 1 }, 'CustomGroundDesignPage', { data: { spaceId: 7 } }],
  [
    true,
    { floorPavePasteDto: { hardItemSelectedList: [{}] }, replaceType: 1 },
    'HardSkuDetailPage',
    { skuId: 9 },
  ],
  [true, paved(1, 2), 'CustomGroundDesignPage', { data: { spaceId: 7 } }],
  [true, paved(9, 2), 'HardSkuDetailPage', { skuId: 9 }],
  [
    false,
    { itemType: 5, replaceBomList },
    'CustomAmbryDetailPage',
    {
      queryList: [
        { groupId: 3, defaultGroupId: 1, defaultGroupNum: 2 },
        { groupId: 4, defaultGroupId: 4 },
      ],
    },
  ],
])('hard: %s, %o opens %s', ([isHard, row, route, params]) => {
  const navigate = vi.fn();
  goSkuDetailPage({ navigate }, isHard, { itemType: 0, skuId: 9, ...row }, space);
  expect(navigate.mock.calls).toMatchObject([[route, params]]);
});

test('a tiled floor without its space opens as a material', () => {
  const navigate = vi.fn();
  goSkuDetailPage({ navigate }, true, { itemType: 0, skuId: 9, floorPavePasteDto: {}, replaceType: 1 });
  expect(navigate.mock.calls).toMatchObject([['HardSkuDetailPage', { skuId: 9 }]]);
});

test.for<[Group | null, object]>([
  [
    { groupId: 3, groupName: '平开门', groupImage: 'new' },
    { title: '平开门+柜体', headerImage: 'new' },
  ],
  [null, { title: '衣柜', headerImage: 'own' }],
])('a cabinet whose first part became %j opens as %j', ([bomGroupSelect, heading]) => {
  const item = {
    cabinetBomGroup: {
      groupName: '衣柜',
      groupImage: 'own',
      replaceBomList: [
        { bomGroupDefault: { groupId: 1, groupName: '移门' }, bomGroupSelect },
        { bomGroupDefault: { groupId: 4, groupName: '柜体' } },
      ],
    },
  };
  const navigate = vi.fn();
  goSkuDetailPage({ navigate }, false, softCabinet.products(item)[0]);
  expect(navigate).toHaveBeenCalledWith('CustomAmbryDetailPage', expect.objectContaining(heading));
});
