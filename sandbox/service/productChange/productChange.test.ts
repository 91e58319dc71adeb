/*
 * Runs the product change requests against a test world and compares what other pages report
 * before and after. Signing in loads the batches of one seeded order and supplies two helpers: one
 * confirms batches and returns the reply's code, the other gathers price, goods, design and
 * upgrades from four requests. A code of 1 means the confirmation went through.
 */
import { expect, test } from 'vitest';
import type { ProductChangeBatch } from '@/module/decoration/productChange/ProductChangeBatch';
import { sumOf } from '../solution/money';
import { testWorld } from '../world.testing';

const CONFIRM = '/productOrder/customerConfirm';
/**
 * One of the two seeded orders; it starts with two waiting batches, one rejected and one
 * confirmed.
 */
const orderNum = 10012987;

async function signIn() {
  const world = testWorld();
  const { ask } = await world.signIn('owner');
  const list = await ask('/productOrder/queryProductChangeList', { queryType: 2 });
  const all: ProductChangeBatch[] = list.obj.productChangeList;
  const confirm = async (batches: ProductChangeBatch[], as = ask) =>
    (await as(CONFIRM, { orderNum, status: 1, batchIds: batches.map(({ batchId }) => batchId) })).code;
  const facts = async () => {
    const { obj } = await ask('/programOrder/queryFamilyOrderDetail', { orderId: orderNum });
    const checklist = await ask('/programOrder/v5/querySelectedDesign', { orderId: orderNum });
    const detail = await ask('/solutionVersion/querySolutionVersionDetail', { orderNum });
    const bill = await ask('/programOrder/v5/queryFamilyOrderPayInfo', { orderId: orderNum });
    return {
      ...obj.orderInfo,
      price: obj.solutionInfo.finalOrderPrice,
      goods: JSON.stringify(checklist.obj),
      design: JSON.stringify(detail.obj),
      upgrades: bill.obj.upItemAmount,
    };
  };
  return { world, all, waiting: all.filter(({ applyStatus }) => applyStatus === 5), confirm, facts };
}

test('confirmed batches change the goods and the price once, and what was overpaid goes back', async () => {
  const { waiting, confirm, facts } = await signIn();
  const before = await facts();
  // The first entry of skuList is the added product, and the word after the brand serves as its
  // search text.
  const added = waiting[0].skuList![0].productName!.split(' ')[1];
  expect(before.changeFlag).toBe(1);

  // The repeated batch must count once; the price check below would fail if its amount were added
  // again.
  expect(await confirm([...waiting, waiting[0]])).toBe(1);
  expect(await confirm(waiting)).not.toBe(1);
  const after = await facts();
  const price = sumOf([before.price, ...waiting.map(({ changeAmount = 0 }) => changeAmount)]);
  // Makes sure that the seeds lower the price, so that there is an overpaid sum to give back.
  expect(price).toBeLessThan(before.price);
  expect(after).toMatchObject({ changeFlag: 0, price, paidAmount: price });
  // Splitting by the name yields one piece more than there are mentions, so more pieces mean more
  // mentions.
  for (const page of ['goods', 'design'] as const)
    expect(after[page].split(added).length).toBeGreaterThan(before[page].split(added).length);
  expect(sumOf([after.upgrades, -before.upgrades])).toBe(sumOf([after.price, -before.price]));
});

test('a confirmation with a decided batch, with none, or by a stranger changes nothing', async () => {
  const { world, all, waiting, confirm, facts } = await signIn();
  const before = await facts();
  const stranger = await world.signIn('new');
  // The three attempts run one after another, and a single comparison afterwards covers them
  // together.
  expect([await confirm(all), await confirm([]), await confirm(waiting, stranger.ask)]).not.toContain(1);
  expect(await facts()).toEqual(before);
});
