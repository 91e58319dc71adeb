import { CacheUtil } from 'pre_box';
import { storedValue } from './storedValue';

interface AdjustFlag {
  adjustFlag: 'true' | 'false';
  orderId: string;
}

const payFlag = storedValue<'true', 'false'>(CacheUtil, 'payFlag', 'payFlag', 'false');
const welfareDay = storedValue<number, 'false'>(CacheUtil, 'newWelfareTimes', 'times', 'false');
const screenPage = storedValue<boolean, boolean>(CacheUtil, 'saveScreenPage', 'isShow', true);
const houseInfo = storedValue<unknown>(CacheUtil, 'houseInfo', 'houseInfo', null);
const houseOrderId = storedValue<string | number>(CacheUtil, 'houseOrderId', 'orderId', null);

/** There is one entry for all orders: the flag of an order replaces that of the one before. */
const keepAdjustFlag = (adjustFlag: AdjustFlag['adjustFlag']) => (orderId: string | number) =>
  CacheUtil.save('adjustFlag', { adjustFlag, orderId: String(orderId) } satisfies AdjustFlag);

/** Flags of the payment and order flows. */
export const StoredFlags = {
  /** The payment was started from the decoration home, so its end leads back there. */
  savePayFlag: () => payFlag.save('true'),
  getPayFlag: payFlag.get,
  clearPayFlag: payFlag.clear,

  saveAdjustFlag: keepAdjustFlag('true'),
  clearAdjustFlag: keepAdjustFlag('false'),
  getAdjustFlag(orderId: number, callback: (flag: AdjustFlag['adjustFlag']) => void): void {
    CacheUtil.read<AdjustFlag>('adjustFlag', (record) =>
      callback(record && Number.parseInt(record.orderId, 10) === orderId ? record.adjustFlag : 'false'),
    );
  },

  /** Keeps the day of the month. */
  saveNewWelfareTimes: () => welfareDay.save(new Date().getDate()),
  getNewWelfareTimes: welfareDay.get,
  clearNewWelfareTimes: welfareDay.clear,

  /** After this `getScreenPage` gives false. */
  saveScreenPage: () => screenPage.save(false),
  getScreenPage: screenPage.get,

  saveHouseInfo: houseInfo.save,
  getHouseInfo: houseInfo.get,

  saveHouseOrderId: houseOrderId.save,
  getHouseOrderId: houseOrderId.get,
};
