import { expect, test } from 'vitest';
import { countDownParts } from '../../promotion/SimpleCountDown';
import { countDownText } from '../cards/SimpleCountDown';
import { detailRequest, type WholeOrderParams } from '../orderParams';
import type { WholeOrder } from '../WholeOrder';
import { isHouseComplete } from './isHouseComplete';
import { conditionOf } from './orderStage';
import {
  getEmpty,
  getHardInfo,
  getOrderStateContent,
  getSelectCaseInfo,
  getSoftInfo,
  schemeFaceOf,
} from './stageTexts';

const early = (
  state: number,
  selectSolutionNum: number | null,
  userInfo?: WholeOrder['userInfo'],
): WholeOrder => ({
  state,
  userInfo,
  selectSolutionInfo: { selectSolutionNum },
});
const late = (state: number, hardOrderStatus: number, softOrderStatus: number): WholeOrder => ({
  state,
  hardConstructInfo: { hardOrderStatus },
  softDeliveryInfo: { softOrderStatus },
});
const typed = { houseName: 'B1户型' };

test.for<[WholeOrder, number | undefined, string]>([
  [{ state: 1, userInfo: typed }, undefined, ''],
  [early(1, null, typed), 1, '户型专属定制方案设计中，敬请期待'],
  [early(1, 3, typed), 2, '已有3套B1户型设计方案，等您选择'],
  [early(2, 3), 12, '请联系置家顾问确认您的户型'],
  [early(3, 2, typed), 24, '请联系置家顾问确认您的户型'],
  [early(3, 2, { houseFullName: '4-1-201' }), 20, '已专属定制2套户型方案，等您选择'],
  [early(3, 0, { houseFullName: '4-1-201' }), 22, '近期开放方案选择'],
  [late(5, 2, 3), 40, '物料已采购，等待交楼进场'],
  [late(5, 4, 4), 46, '硬装已在施工，软装等待进场'],
  [late(5, 5, 4), 44, '硬装已完成，软装家具已发货'],
  [late(5, 0, 4), 45, '软装家具已发货'],
  [late(5, 0, 1), 45, '物料已采购，等待交楼进场'],
  [late(5, 6, 1), undefined, ''],
  [{ state: 5, hardConstructInfo: {} }, undefined, ''],
  [late(6, 0, 5), 51, '您的新家已完成，祝您生活愉快'],
  [late(6, 5, 4), undefined, ''],
  [{ state: 7, confirmationFlag: true }, 60, '请仔细核对您的Tavora清单'],
  [{ state: 3, confirmationFlag: true }, undefined, ''],
  [early(42, 3, typed), undefined, ''],
])('%j has the condition %s and says "%s"', ([order, condition, text]) => {
  expect([conditionOf(order), getOrderStateContent(order)]).toEqual([condition, text]);
});

test.for<[WholeOrder, string, boolean, string]>([
  [late(5, 3, 1), '硬装已排期', false, '软装待配送'],
  [late(5, 4, 4), '硬装施工中', true, '软装配送中'],
  [late(5, 0, 4), '硬装施工中', true, '软装配送中'],
  [late(6, 5, 5), '硬装已完成', true, '软装已完成'],
  [late(5, 6, 1), '', false, ''],
])('the progress of %j', ([order, hardTip, isCanClick, softTip]) => {
  expect({ ...getHardInfo(order), ...getSoftInfo(order) }).toMatchObject({ hardTip, isCanClick, softTip });
});

test.for<[WholeOrder, object]>([
  [
    { ...late(4, 0, 0), orderType: 11 },
    { styleName: '', constructTime: '预估开工日期：待排期' },
  ],
  [
    { ...late(5, 4, 1), orderType: 13 },
    { styleName: '现代、美式、中式、欧式混搭', isStacked: true, constructTime: '' },
  ],
  [{ ...late(5, 0, 1), orderType: 12 }, { constructTime: '软装进场时间将电话通知' }],
  [{ ...late(6, 0, 5), orderType: 12 }, { constructTime: '' }],
])('the chosen solution of %j', ([order, texts]) => {
  expect(getSelectCaseInfo(order)).toMatchObject(texts);
});

test('an empty list of solutions hides the scheme card, a missing one does not', () => {
  expect(schemeFaceOf({ state: 4, selectSolutionInfo: { solutionList: [] } })).toBeUndefined();
  expect(schemeFaceOf(early(1, 0))).toEqual({
    kind: 'placeholder',
    text: '各户型专属定制方案设计中，敬请期待',
  });
});

test.for<[object, number, string | undefined]>([
  [{ state: 1 }, 9, '交纳定金即可开启您家的设计之旅'],
  [{}, 9, '快去为您的爱家提交签约设计方案吧'],
  [{ state: 4 }, 0, '方案已取消，请去重新选择并签约吧'],
  [{ state: 4 }, 9, undefined],
  [{ state: 7, transferDes: '1' }, 9, '订单已迁移，您可在“Kelvra生活小程序”中查看'],
])('the design card of %j at the price %i is empty with %s', ([order, originalPrice, tip]) => {
  expect(getEmpty(order, { originalPrice })).toBe(tip);
});

const address = {
  type: 2,
  province: '江苏',
  city: '南京',
  community: '梧桐里',
  buildNo: '1',
  unitNo: '1',
  roomNo: '1',
};

test.for<[object, boolean]>([
  [{}, true],
  [{ roomNo: '' }, false],
  [{ zoneId: -1 }, false],
  [{ houseTypeId: 0 }, false],
  [{ buildingInfo: '{', roomNo: '502' }, true],
  [{ buildingInfo: JSON.stringify(address) }, false],
  [{ buildingInfo: JSON.stringify({ ...address, area: '98' }), zoneId: -1 }, true],
])('the house %j is complete: %s', ([house, isComplete]) => {
  expect(isHouseComplete(house)).toBe(isComplete);
});

test.for<[WholeOrderParams, object]>([
  [
    { orderId: 7, data: { orderId: 5, customerHouseId: 3 } },
    { orderId: 7, customerHouseId: 3 },
  ],
  [{ data: { orderId: 5 } }, { orderId: 5, customerHouseId: '' }],
  [{ isFromPayResult: true, orderId: 7, orderNum: 8 }, { orderId: 7 }],
  [{ isFromPayOrder: true, orderId: 7, orderNum: 8, from: 'makeGroup' }, { orderId: 8 }],
])('the params %j ask for %j', ([params, body]) => {
  expect(detailRequest(params)).toEqual(body);
});

const DAY = 86_400;

test.for<[number, string, string]>([
  [DAY + 3661, '01天01:01:01', '01天01小时01分01秒'],
  [3600, '01:00:00', '01小时00分'],
  [59, '00:59', '59秒'],
  [2 * DAY + 5, '02天00:05', '02天00小时05秒'],
  [400 * DAY, '34天18:00:00', '400天00小时'],
  [0, '00:00', ''],
])('%i seconds read "%s" in the bottom bar and "%s" in the banner', ([seconds, bar, banner]) => {
  expect([countDownText(seconds, { segs: '' }), countDownParts(seconds).flat().join('')]).toEqual([
    bar,
    banner,
  ]);
});
