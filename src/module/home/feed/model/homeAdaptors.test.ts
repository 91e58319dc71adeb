import { expect, test } from 'vitest';
import type { HouseInfo } from '@/component/common/house/HouseInfo';
import {
  actionInfoToActionArray,
  actualIndex,
  getHouseInfo,
  homeMessageDataAdaptor,
  houseListSorting,
} from './homeAdaptors';

const houses: HouseInfo[] = [7, 8, 9].map((id) => ({ customerHouseId: id, orderId: id * 10 }));

test('a house is found by its id, else the first one stands for it', () => {
  expect([8, 5, undefined].map((id) => getHouseInfo(houses, id)?.customerHouseId)).toEqual([8, 7, 7]);
  expect(getHouseInfo([], 8)).toBeUndefined();
  expect(houseListSorting([...houses], 90).map(({ customerHouseId }) => customerHouseId)).toEqual([9, 7, 8]);
});

test.each([
  [false, [0, 1, 2, 3]],
  [true, [0, 0, 1, 2, 3]],
])('the feed lists behind the tabs, with partner shops: %s', (isThird, lists) => {
  expect(lists.map((_, tab) => actualIndex(tab, isThird))).toEqual(lists);
});

const message = {
  messageNum: 5,
  title: 'T',
  content: 'C',
  subContent: 'S',
  imgList: ['a'],
  cardType: 2,
  praiseCount: 6,
  name: 'N',
  praise: 'P',
  headImageList: ['h'],
  favoriteNum: 7,
};

test.each([
  [0, { title: 'T', content: 'C', subContent: 'S', images: ['a'], type: 2, messageNum: 5 }],
  [1, { title: '', content: 'T', subContent: 'S', images: ['a'], type: 2, messageNum: 6 }],
  [2, { title: '', content: 'N', subContent: 'P', images: ['h'], type: 1, messageNum: 7 }],
  [3, { title: '', content: 'T', subContent: 'S', images: ['a'], type: 2, messageNum: 6 }],
])('list %s has its own names for what a card shows, and any may be missing', (list, card) => {
  expect(homeMessageDataAdaptor(list, message)).toMatchObject(card);
  expect(homeMessageDataAdaptor(list, { imgList: null, headImageList: null, cardType: null })).toMatchObject({
    title: '',
    content: '',
    subContent: '',
    images: [],
    type: list === 2 ? 1 : undefined,
  });
});

test('the main button stands last, and one without a text is none', () => {
  const texts = (actionInfo: object | null) =>
    actionInfoToActionArray({ coreOperationAreaInfo: { actionInfo } as never }).buttons.map(
      ({ copywriting }) => copywriting,
    );
  expect(texts({ buttonCopywriting: 'main', subButtonCopywriting: 'other' })).toEqual(['other', 'main']);
  expect(texts({ buttonCopywriting: 'main', subButtonCopywriting: '' })).toEqual(['main']);
  expect(texts(null)).toEqual([]);
});
