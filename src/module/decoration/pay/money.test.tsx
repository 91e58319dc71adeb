import { testCards } from '@sandbox/service/bankCard/banks';
import { host, startHost, told } from '@sandbox/testing';
import { mount } from '@sandbox/testing/mount';
import fc from 'fast-check';
import { expect, onTestFinished, test } from 'vitest';
import { ask } from '@/services';
import { paymentRecordsCall, paymentResultCall } from '@/services/request/FetchData';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { ProgramOrderService } from '../order/ProgramOrderService';
import { PayAction } from './PayAction';
import { addResultPage, payOnline } from './runningPayment';
import { usePayment } from './usePayment';

const orderId = 10013633;
const holder = { acctName: '沈知远', idNo: '330106198806121234' };
const cents = (yuan?: number | null) => Math.round(Number(yuan) * 100);
const often = fc.constantFrom(true, true, true, false);

const attempts = fc.record({
  way: fc.constantFrom<1 | 2 | string>(
    1,
    2,
    testCards.passes,
    testCards.passes,
    testCards.declined,
    testCards.lowLimit,
  ),
  size: fc.oneof(
    fc.integer({ min: 1, max: 999 }),
    fc.integer({ min: 1, max: 9_000_000 }),
    fc.constantFrom('rest' as const, 'aboveRest' as const),
  ),
  isConfirmed: often,
  reachesService: often,
  taps: fc.constantFrom(1, 2),
});

let payByCard: ReturnType<typeof usePayment>;
let endAttempt = () => {};

/** It takes no result, so that it stays. */
function Payer() {
  const navigation = { replace() {}, state: { key: 'payer' } };
  payByCard = usePayment({ navigation, orderId: 1 }, { pageName: 'HomePage', onFault: () => endAttempt() });
  return null;
}

const pay = (way: 1 | 2 | string, amount: string, paidAmount: number, taps: number) =>
  new Promise<void>((resolve) => {
    endAttempt = resolve;
    const payment = { orderId, amount, paidAmount };
    if (typeof way === 'number') return payOnline(way, payment);
    for (let tap = 0; tap < taps; tap++) payByCard(payment, { ...holder, cardNo: way });
  });

async function readBooks() {
  const [days, cashier, result, order, home] = await Promise.all([
    ask(paymentRecordsCall, { orderId }),
    PayAction.queryFamilyOrderPayInfo({ orderId }),
    ask(paymentResultCall, { orderId }),
    ask(ProgramOrderService.queryAllProductOrderDetailById, { orderId }),
    ask(MainFrameService.loadMainFrame, { orderId }),
  ]);
  const records = days.flatMap(({ recordList = [] }) =>
    recordList.map((record) => cents(record.transactionAmount)),
  );
  const paid = [cashier.paidAmount, result.stageFillAmount, order.paidMoney, home.paidMoney];
  return { records, paid, rest: cashier.newRestAmount };
}

test('after any payments, failures, retries and double taps every page shows the same exact sum', {
  timeout: 180_000,
}, async () => {
  await startHost();
  mount(<Payer />);
  onTestFinished(
    addResultPage(() => {
      endAttempt();
      return true;
    }),
  );
  const holds = fc.asyncProperty(fc.array(attempts, { minLength: 3, maxLength: 6 }), async (steps) => {
    await startHost();
    const first = await readBooks();
    const booked = first.records;
    let rest = cents(first.rest);
    let lowLimitSpent = 0;

    for (const { way, size, isConfirmed, reachesService, taps } of steps) {
      const sum = typeof size === 'number' ? size : size === 'rest' ? rest : rest + 1;
      const isCard = typeof way === 'string';
      if (!sum) continue;
      await host.set({ paymentSucceeds: isConfirmed });
      if (isCard && !reachesService) await host.answers({ path: '/pay/common', status: 502, text: '' });
      await pay(way, String(sum / 100), booked.reduce((a, b) => a + b) / 100, taps);

      const isWithinLimits =
        way !== testCards.lowLimit || (sum <= 500_000 && lowLimitSpent + sum <= 1_000_000);
      const bankAgrees = !isCard || (reachesService && way !== testCards.declined && isWithinLimits);
      if (isConfirmed && bankAgrees && sum <= rest) {
        booked.unshift(sum);
        rest -= sum;
        if (way === testCards.lowLimit) lowLimitSpent += sum;
        // A bank may notify the service more than once.
        if (isCard) await fetch(String(told('securePay').at(-1)?.[0]), { method: 'POST' });
      }
      const total = booked.reduce((a, b) => a + b) / 100;
      expect(await readBooks()).toEqual({
        records: booked,
        paid: [total, total, total, total],
        rest: rest / 100,
      });
    }
  });
  await fc.assert(holds, { numRuns: 15 });
});
