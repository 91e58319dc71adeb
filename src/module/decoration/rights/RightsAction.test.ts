import { asked, startHost } from '@sandbox/testing';
import { Toast } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { PageScope } from '@/component/page';
import type { GradeCondition } from './grades';
import { RightsAction } from './RightsAction';
import { RightsGrade } from './RightsConst';

const { GOLD, SILVER, DIAMONDS } = RightsGrade;
const small = { gradeAmount: 100_000, gradeTimeLimit: 45 };
const large = { gradeId: DIAMONDS, gradeAmount: 254_000, gradeTimeLimit: 90 };

test.for<[number, GradeCondition[], string]>([
  [GOLD, [], ''],
  [
    GOLD,
    [small],
    '自2018年9月10日起，在交完首笔定金 2个月内，交全款且全款金额大于等于10万，即可获得黄金VIP权益。',
  ],
  [
    GOLD,
    [large, small],
    '自2018年9月10日起，在交完首笔定金2个月内交全款且全款金额大于等于10万小于25万，或3个月内交全款且全款金额大于等于25万即可获得黄金VIP权益。',
  ],
  [GOLD, [small, small, large], '购买Kelvra生活Tavora服务。'],
  [SILVER, [small], '购买Kelvra生活Tavora服务。'],
  [
    DIAMONDS,
    [large],
    '自2018年9月10日起，在交完首笔定金 3个月内，交全款且全款金额大于等于25万，即可获得钻石VIP权益。',
  ],
])('the condition of grade %i with %j', ([grade, conditions, text]) => {
  expect(RightsAction.getRightsItemDescText(grade, conditions)).toBe(text);
});

function pageWith<State extends object>(state: State) {
  return {
    state,
    scope: new PageScope(),
    setState: (update: (state: never) => object) => void Object.assign(state, update(state as never)),
  };
}

test.for<[number | string, number | string, true | undefined]>([
  [10013633, '1', true],
  [10013633, 2, undefined],
  ['-1', 0, undefined],
])(
  'the platinum order %s that had grade %s is upgraded: %s',
  async ([orderId, originGradeId, isUpgraded]) => {
    await startHost();
    const page = pageWith<{ originGradeId: number | string; showVipDialog?: boolean }>({ originGradeId });
    await RightsAction.queryMineRightOnly(page, orderId);
    expect(page.state.showVipDialog).toBe(isUpgraded);
    expect(await asked('/right/mine')).toHaveLength(orderId === '-1' ? 0 : 1);
  },
);

test('the rights open on the next grade whose deadline has not passed', async () => {
  const host = await startHost();
  const nodeDtoList = ['09', '01', '07', '08'].map((month) => ({
    getCurrentNodeTimeStr: `2026-${month}-01`,
  }));
  await host.answers({
    path: '/right/mine',
    answer: { code: 1, obj: { gradeId: 0, currentTime: '2026-06-01', nodeDtoList } },
  });
  await host.answers({ path: '/right/license', answer: { code: 1, obj: { code: 2 } } });
  const page = pageWith({ showLoading: true });
  await RightsAction.queryMineRight(page, 10013633);
  expect(page.state).toMatchObject({ nowClickGrade: 2, licenseCode: 2, showLoading: false });
});

test('an order id from a link finds its house, and an unknown one no other', async () => {
  await startHost();
  const page = pageWith<{ houseInfo?: object }>({});
  await RightsAction.queryUserHouseList(page, { orderId: '10012987' });
  expect(page.state.houseInfo).toMatchObject({ customerHouseId: 7002 });
  await RightsAction.queryUserHouseList(page, { orderId: '1' });
  expect(page.state.houseInfo).toEqual({});
});

test('who presses save learns that the privileges are not saved', async () => {
  const host = await startHost({ user: 'resident' });
  await host.answers({ path: '/right/classify/confirm', noAnswer: true });
  const toast = vi.spyOn(Toast, 'info');
  const onSuccess = vi.fn();
  const choice = { orderNum: 10009871, classifyNo: 4, itemIds: [1] };
  await RightsAction.confirm({ scope: new PageScope() }, choice, onSuccess);
  expect(toast).toHaveBeenCalledWith(expect.stringContaining('异常'));
  expect(onSuccess).not.toHaveBeenCalled();
});

test('who can’t be led to the cashier learns why', async () => {
  const host = await startHost();
  await host.answers({ path: '/programOrder/queryAllProductOrderDetailById', noAnswer: true });
  const toast = vi.spyOn(Toast, 'info');
  const navigate = vi.fn();
  await RightsAction.queryAllProductOrderDetailById(pageWith({}), { navigate }, 10014210);
  expect(toast).toHaveBeenCalledWith(expect.stringContaining('异常'));
  expect(navigate).not.toHaveBeenCalled();
});
