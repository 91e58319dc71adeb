import { ask, type Id } from '@/services';
import { ProductOrderService } from '../order/ProductOrderService';

const explain = () => '数据解析异常';

export const ProductChangeApi = {
  queryProductChangeList: (orderNum: Id | undefined, queryType: number) =>
    ask(ProductOrderService.queryProductChangeList, { orderNum, queryType }, { explain }),

  customerConfirm: (body: { batchIds: Id[]; orderNum?: Id; status: number }) =>
    ask(ProductOrderService.customerConfirm, body, { mayBeEmpty: true }),

  previewChangeOrder: (orderNum: Id | undefined, batchId: Id) =>
    ask(ProductOrderService.previewChangeOrder, { orderNum, batchId }, { mayBeEmpty: true }),
};
