import { deepCopy } from '@/component/common/utils/deepCopy';
import { ask, type Id, payloadOf, sameId } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { ProgramOrderService } from '../../order/ProgramOrderService';
import { SELECT_LIMITED } from '../actions/schemeLoads';
import { CaseOrderService } from '../api/CaseOrderService';
import { ProductProgramService } from '../api/ProductProgramService';
import { PRICE_KEY, WizardCacheUtil } from '../CaseWizardCache';
import { noChoices, type WizardRun } from '../CaseWizardState';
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
  static async createOrder(run: WizardRun): Promise<CreatedOrder> {
    run.update({ hasSentOrder: true });
    const order = await ask(CaseOrderService.createOrder, orderBody(run.state), {
      mayBeEmpty: true,
      explain: () => '下单失败',
    });
    return settle(run, order ?? {});
  }

  /** Looks whether an order that was sent has been placed. */
  static async findOrder(run: WizardRun): Promise<CreatedOrder | undefined> {
    const { buildingId, customerHouseId, suitId } = run.state;
    const { selectLimitFlag, seriesProgramList } = await ask(ProductProgramService.getUserSpecificProgram, {
      houseProjectId: buildingId ?? undefined,
      customerHouseId: customerHouseId ?? undefined,
    });
    const orderId = seriesProgramList?.[0]?.programList?.[0]?.orderId;
    if (selectLimitFlag !== SELECT_LIMITED || !orderId) return undefined;
    const ordered = await ask(ProgramOrderService.querySolutionOrderInfo, { orderId }, { mayBeEmpty: true });
    return sameId(ordered?.solutionId, suitId) ? settle(run, { orderId }) : undefined;
  }
}
