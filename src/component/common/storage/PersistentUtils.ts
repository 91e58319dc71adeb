import { CacheStorage } from './CacheStorage';
import { storedValue } from './storedValue';

const valetOrder = storedValue<boolean>(CacheStorage, 'isValetOrder', 'data', null);
const lastPayAmount = storedValue<string>(CacheStorage, 'lastPayAmout', 'data', null);
const orderState = storedValue<string>(CacheStorage, 'orderState', 'data', null);

/** What the pages behind a payment need to know of the order; null for what is not stored. */
export const PersistentUtils = {
  /** Whether the order was placed on the customer's behalf. */
  saveIsValetOrder: valetOrder.save,
  isValetOrder: valetOrder.get,
  removeIsValetOrder: valetOrder.clear,

  saveLastPayAmount: lastPayAmount.save,
  getLastPayAmount: lastPayAmount.get,
  removeLastPayAmount: lastPayAmount.clear,

  saveOrderState: orderState.save,
  getOrderState: orderState.get,

  removeAll: CacheStorage.removeAll,
};
