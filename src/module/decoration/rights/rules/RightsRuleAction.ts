/*
 * Holds the order checks and the payment step of the rule page, working on the page object that is
 * passed in. checkOrder fills in the licence code and grade, offersPayment derives from them
 * whether to show the pay button, and payForGrade looks both house and licence up again before it
 * navigates. Each result goes back through setState, so the button follows the latest code.
 */
import type { Navigation } from 'pre_box';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { type ChangingPage, loadingToast } from '@/component/page';
import { ask, FunNativeUtils, type Id, sameId, UserSession } from '@/services';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import { VALET_SOURCE } from '../../order/whole/withOrderRoute';
import type { RightsRuleInfo } from '../Rights';
import { isUsable } from '../RightsAction';
import { RightsGrade } from '../RightsConst';
import { RightsService } from '../RightsService';

const License = { IN_OTHER_ACTIVITY: 1, NOT_OFFERED: 2, CLOSED: 4 };

export interface RuleState {
  showLoading: boolean;
  data?: RightsRuleInfo;
  orderId?: Id;
  userOrderGradeId: number;
  licenseCode: number;
  showHouseDialog: boolean;
}

type RulePage = ChangingPage<RuleState>;

/**
 * Needs an order below DIAMONDS whose code is none of the three in License. With an order at GOLD,
 * code 0 gives true and code 4 gives false.
 */
export const offersPayment = ({ orderId, userOrderGradeId, licenseCode }: RuleState): boolean =>
  !!orderId && userOrderGradeId !== RightsGrade.DIAMONDS && !Object.values(License).includes(licenseCode);

/** Reads the order's licence and grade. */
export async function checkOrder(page: RulePage): Promise<void> {
  const { orderId: orderNum } = page.state;
  if (!orderNum || !(await UserSession.getToken())) return;
  // The two requests run side by side and write different fields, so their order doesn't matter.
  // For an order that isn't usable the second entry is just false, which Promise.all accepts. An
  // empty answer about the grade leaves the current one in place.
  await Promise.all([
    ask(RightsService.license, { orderNum }).then(({ code }) => page.setState({ licenseCode: code ?? 0 })),
    isUsable(orderNum) &&
      ask(RightsService.mine, { orderNum }, { mayBeEmpty: true }).then(
        (rights) => rights && page.setState({ userOrderGradeId: rights.gradeId ?? RightsGrade.NULL }),
      ),
  ]);
}

export function payForGrade(page: RulePage, navigation: Pick<Navigation, 'navigate'>): Promise<void> {
  const { orderId } = page.state;
  return page.scope.run(
    async (step) => {
      // The licence request needs the order id of the matching house, so it has to wait for this
      // one. With no match it is skipped, and onSuccess opens the house dialog instead.
      const houses = await step(ask(MainFrameService.loadHouseInfo, { type: 2 }));
      const house = houses.houseList?.find((candidate) => sameId(candidate?.orderId, orderId));
      const license = house && (await step(ask(RightsService.license, { orderNum: house.orderId ?? null })));
      return { house, license };
    },
    {
      onBusy: loadingToast,
      onError: () => FunNativeUtils.showToast('获取房产信息失败，请稍后再试'),
      onSuccess({ house, license }) {
        if (!house) return page.setState({ showHouseDialog: true });
        if (!license) return;
        // Stored before the code is examined, so a code that rules out payment also removes the
        // button. That is the sole visible effect for CLOSED, which shows no toast.
        page.setState({ licenseCode: license.code ?? 0 });
        if (license.code === License.IN_OTHER_ACTIVITY) return FunNativeUtils.showToast('您已参加了其他活动');
        if (license.code === License.CLOSED) return;
        page.scope.leave(() => {
          StoredFlags.savePayFlag();
          PersistentUtils.saveIsValetOrder(house.orderSource === VALET_SOURCE);
          navigation.navigate('OptPayOrderPage', { orderId, houseId: house.houseId, fromLocal: true });
          FunNativeUtils.sendEventTracker('去交定金_进入支付定金页', '', '');
        });
      },
    },
  );
}
