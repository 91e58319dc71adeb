import { events } from '@kelvra/platform';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { ask, FunNativeUtils, type Id, payloadOf } from '@/services';
import { CaseOrderService } from '../api/CaseOrderService';
import { PRICE_KEY, WizardCacheUtil } from '../CaseWizardCache';
import { CaseWizardState, noChoices, updateWizard } from '../CaseWizardState';
import type { OrderBody } from '../types';

const orderBody = (wizard: OrderBody = CaseWizardState): OrderBody => ({
  userId: wizard.userId,
  masterOrderId: wizard.masterOrderId,
  customerHouseId: wizard.customerHouseId,
  orderType: wizard.orderType,
  suitId: wizard.suitId,
  roomIdList: wizard.roomIdList,
  replaceProductDtos: wizard.replaceProductDtos,
  standardDtos: wizard.standardDtos,
  addBagList: wizard.addBagList,
});

export class ActionServiceProgramOrder {
  static async queryOrderTotalPrice(): Promise<number | null> {
    return payloadOf(await CaseOrderService.queryOrderTotalPrice.send(orderBody()))?.contractAmount ?? null;
  }

  /** Rejects when the order is refused. The service may accept it without naming its id. */
  static async createOrder(): Promise<{ orderId?: Id } | undefined> {
    const order = await ask(CaseOrderService.createOrder, orderBody(), {
      mayBeEmpty: true,
      explain: () => '下单失败',
    });
    FunNativeUtils.refreshHome();
    events.emit(TypeCode.EMIT_REFRESH_HOME);
    WizardCacheUtil.remove(PRICE_KEY);
    const { originOptionalSoftSpaceList } = CaseWizardState;
    updateWizard({
      ...noChoices(),
      originOptionalSoftSpaceList,
      optionalSoftSpaceList: deepCopy(originOptionalSoftSpaceList),
      createdOrder: order ?? {},
    });
    return order;
  }
}
