import { uncheckedRoute } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { DURATION, type Navigation } from 'pre_box';
import { BackController } from '@/component/BackController';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { type ChangingPage, loadingToast, type PageScope } from '@/component/page';
import { ask, FunNativeUtils, failText, type Id, ServiceError } from '@/services';
import { HouseInfoService } from '../../house/HouseInfoService';
import { holdPayment } from '../../pay/paymentHold';
import { ProductProgramFlowService } from '../ProductProgramFlowService';
import { ProgramOrderService } from '../ProgramOrderService';
import type { Activity } from '../promotion/Promotion';
import { PromotionService } from '../promotion/PromotionService';
import type { WholeOrderParams } from './orderParams';
import { isHouseComplete } from './stage/isHouseComplete';
import type { WholeOrder } from './WholeOrder';

/** What is loaded after the order; a failed step leaves its field as it was. */
export interface OrderExtras {
  availableActivityList?: Activity[];
  /** The address must be completed before paying. */
  isNeedGoApartment?: boolean;
}

const AFRESH_FAILED = '重选失败，再试一次吧～';

const ignoreFailure = () => null;

/** The requests and the back rule of the valet order page and its small pages. */
export class ProgramOrderAction {
  static loadAllProductOrderDetailById(orderId: Id) {
    return ask(ProgramOrderService.queryAllProductOrderDetailById, { orderId });
  }

  static queryValetOrderDetailById(orderId: Id) {
    return ask(ProgramOrderService.queryValetOrderDetailById, { orderId });
  }

  /** Loads the order's activities, then checks its house. */
  static async queryEffectiveActivitiesByOrderId(page: ChangingPage<OrderExtras>, order: WholeOrder) {
    const { orderId = '', userInfo } = order;
    const { code, obj } = await PromotionService.queryEffectiveActivitiesByOrderId.send({ orderId });
    if (code !== 1 || !page.scope.isOpen) return;
    if (obj?.activities) page.setState({ availableActivityList: obj.activities });
    if (userInfo) await ProgramOrderAction.queryHouseInfoByIdIsPerfect(page, userInfo.customerHouseId ?? '');
  }

  static async queryHouseInfoByIdIsPerfect(page: ChangingPage<OrderExtras>, customerHouseId: Id) {
    const house = await ask(HouseInfoService.queryHouseInfoById, { customerHouseId }).catch(ignoreFailure);
    if (house && page.scope.isOpen) page.setState({ isNeedGoApartment: !isHouseComplete(house) });
  }

  static getUserBuildingInfoIsComplete(
    { userInfo }: WholeOrder,
    callback: (isComplete: boolean) => void,
  ): void {
    if (userInfo) callback(Boolean(userInfo.houseFullName && userInfo.housePattern && userInfo.houseName));
  }

  /** Gives up the order's solution, so that another one can be chosen. */
  static queryAfreshChooseData(scope: PageScope, orderId: Id, onFlag: (afreshFlag?: boolean) => void) {
    const giveUp = async () => {
      const envelope = await ProgramOrderService.queryAfreshChooseService.send({ orderId });
      const { code, obj } = envelope;
      if (code !== 1) throw new ServiceError(envelope, AFRESH_FAILED);
      // The service declines with the code 1 too, and says why.
      if (!obj) throw new ServiceError({ ...envelope, code: 0 }, failText(envelope, AFRESH_FAILED));
      return obj;
    };
    const write = scope.write(giveUp, {
      once: `give up design ${orderId}`,
      onBusy: loadingToast,
      onDone: ({ afreshFlag }) => onFlag(afreshFlag),
      onError: (error) => Toast.info(failText(error), DURATION.LENGTH_LONG),
    });
    return holdPayment(orderId, write);
  }

  static async loadFlowDesc() {
    const flow = await ask(ProductProgramFlowService.queryFlowDesc, null, { mayBeEmpty: true });
    return (flow?.descList ?? []).map((step, key) => ({ ...step, key }));
  }

  static listenAndroidBack(navigation: Navigation<WholeOrderParams>, params: WholeOrderParams): void {
    const { fromName, newFromName, localFrom } = params;
    const replaceBy = (name?: string) =>
      AppUtils.replacePage(navigation, uncheckedRoute(name || 'OrderList'));
    const isEmpty = JSON.stringify(params) === '{}';
    if (params.fromNative || isEmpty) BackController.backNative();
    if (isEmpty) return;

    if (fromName === 'MyPromotionOrderPage' || fromName === 'OrderList' || localFrom === 'OrderList') {
      leavePage(navigation, { to: 'pop' });
    } else if (params.isFromPayResult) {
      StoredFlags.getPayFlag((flag) => {
        if (String(flag) !== 'true') return replaceBy(fromName);
        StoredFlags.clearPayFlag();
        leavePage(navigation, { to: 'top' });
      });
    } else if (isFromAnotherResult(params)) {
      replaceBy(fromName || newFromName);
    } else if (newFromName) {
      leavePage(navigation, { to: 'pop' });
      return;
    } else {
      replaceBy(fromName);
    }
    FunNativeUtils.popTracker();
  }
}

const isFromAnotherResult = (params: WholeOrderParams) =>
  params.isFromResult ||
  params.isFromSuccess ||
  params.isFromPayOrder ||
  params.isFromRepairSuccess ||
  params.isFromComment;
