import { sameId } from '@/services';
import type { RootState } from '../../store';
import type { DemandRecord } from '../api/Demand';

/** The record that the steps start from, while a submitted demand of this very order is being changed. */
export function changedDemand({ submitDesignDemandModel: root }: RootState): DemandRecord | undefined {
  return root.isSubmitDesignAgain && sameId(root.record?.orderId, root.orderId) ? root.record : undefined;
}
