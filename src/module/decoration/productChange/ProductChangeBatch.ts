import { amount } from '@/component/common/money/amount';
import { sum } from '@/component/common/money/sum';
import type { Id } from '@/services';

export const ApplyStatus = { confirmed: 1, rejected: 2, waiting: 5 } as const;

export interface ChangeSku {
  /** 0 added, 1 removed, 2 otherwise changed. */
  indicate?: number;
  image?: string;
  productName?: string;
  specifications?: string;
}

export interface ProductChangeBatch {
  batchId: Id;
  applyStatus?: number;
  createTime?: string;
  confirmTime?: string;
  /** Of the contract's price; negative for a reduction. */
  changeAmount?: number;
  contractName?: string;
  skuList?: ChangeSku[] | null;
}

export interface ProductChanges {
  orderNum?: Id;
  customerName?: string;
  customerAddress?: string;
  productChangeList?: ProductChangeBatch[] | null;
}

export const isWaiting = ({ applyStatus }: ProductChangeBatch) => applyStatus === ApplyStatus.waiting;

export const signedPrice = (price?: number) => amount(price, { sign: 'always', prefix: ' ¥ ' });

/** What the bottom bar confirms. Every waiting batch counts until the customer unticks it. */
export function selectionOf(batches: ProductChangeBatch[], unticked: readonly Id[]) {
  const selected = batches.filter((batch) => isWaiting(batch) && !unticked.includes(batch.batchId));
  return {
    batchIds: selected.map(({ batchId }) => batchId),
    total: sum(selected.map(({ changeAmount }) => changeAmount)),
  };
}
