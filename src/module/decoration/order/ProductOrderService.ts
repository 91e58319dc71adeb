import { BaseService, type Id } from '@/services';
import type { ProductChanges } from '../productChange/ProductChangeBatch';
import { ProgramOrderService } from './ProgramOrderService';

/** Requests about the products of a whole-home order and their changes. */
export class ProductOrderService extends BaseService {
  static queryAllProductOrderDetailById = ProgramOrderService.queryAllProductOrderDetailById;
  static queryCurrentUserIsNewUserWithInvitationCode = BaseService.operation(
    '/toc/queryCurrentUserIsNewUserWithInvitationCode',
  )<null>();
  static queryProductChangeList = BaseService.operation('/productOrder/queryProductChangeList')<
    {
      orderNum?: Id;
      queryType: number;
    },
    ProductChanges
  >();
  static customerConfirm = BaseService.operation('/productOrder/customerConfirm')<{
    batchIds: Id[];
    orderNum?: Id;
    status: number;
  }>();
  static previewChangeOrder = BaseService.operation('/orderContract/preview/changeOrder')<
    {
      orderNum?: Id;
      batchId: Id;
    },
    { fileUrl?: string }
  >();
}

declare global {
  interface ServiceCalls {
    ProductOrderService: typeof ProductOrderService;
  }
}
