import { Toast } from 'dovra-design';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { ask, type Id, payloadOf, sameId } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { ProgramOrderService } from '../../order/ProgramOrderService';
import { SELECT_LIMITED } from '../actions/schemeLoads';
import { CaseOrderService } from '../api/CaseOrderService';
import { ProductProgramService } from '../api/ProductProgramService';
import { PRICE_KEY, WizardCacheUtil } from '../CaseWizardCache';
import { noChoices, type SentOrder, type WizardRun } from '../CaseWizardState';
import type { OrderBody } from '../types';

export interface CreatedOrder {
  /** The service may accept an order without naming its id. */
  orderId?: Id;
}

const orderBody = (wizard: OrderBody): OrderBody => ({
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

function settle(run: WizardRun, createdOrder: CreatedOrder): CreatedOrder {
  refreshHome();
  WizardCacheUtil.remove(run, PRICE_KEY);
  const { originOptionalSoftSpaceList } = run.state;
  run.update({
    ...noChoices(),
    originOptionalSoftSpaceList,
    optionalSoftSpaceList: deepCopy(originOptionalSoftSpaceList),
    createdOrder,
  });
  return createdOrder;
}

export class ActionServiceProgramOrder {
  static async queryOrderTotalPrice({ state }: WizardRun): Promise<number | null> {
    const body = orderBody(state);
    return payloadOf(await CaseOrderService.queryOrderTotalPrice.send(body))?.contractAmount ?? null;
  }

  /** Rejects when the order is refused. */
  static async createOrder(run: WizardRun, choices: SentOrder['choices']): Promise<CreatedOrder> {
    const body = orderBody(run.state);
    run.update({ sentOrder: { body, choices, total: run.state.contractAmount_step4 } });
    const order = await ask(CaseOrderService.createOrder, body, {
      mayBeEmpty: true,
      explain: () => '下单失败',
    });
    return settle(run, order ?? {});
  }

  /** Looks whether the order that was sent has been placed. What was chosen since then is not in it. */
  static async findOrder(run: WizardRun): Promise<CreatedOrder | undefined> {
    const { buildingId, customerHouseId, sentOrder } = run.state;
    if (!sentOrder) return undefined;
    const { selectLimitFlag, seriesProgramList } = await ask(ProductProgramService.getUserSpecificProgram, {
      houseProjectId: buildingId ?? undefined,
      customerHouseId: customerHouseId ?? undefined,
    });
    const orderId = seriesProgramList?.[0]?.programList?.[0]?.orderId;
    if (selectLimitFlag !== SELECT_LIMITED || !orderId) return undefined;
    const ordered = await ask(ProgramOrderService.querySolutionOrderInfo, { orderId }, { mayBeEmpty: true });
    if (!sameId(ordered?.solutionId, sentOrder.body.suitId)) return undefined;
    if (JSON.stringify(orderBody(run.state)) !== JSON.stringify(sentOrder.body))
      Toast.info('之前提交的方案已下单成功，之后的修改未包含在内');
    run.update({ contractAmount_step4: sentOrder.total });
    return settle(run, { orderId });
  }
}
