/*
 * Checks the draft comparison through requests: the owner of an order signs in, lists its drafts
 * and sends some of them back to be compared. The first test reconciles prices column by column,
 * the second expects no answer with code 1 for another account. Both begin with start, because the
 * drafts it lists supply the keys for the comparison.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const LIST = '/productprogram/v529/queryDraftList';
const COMPARE = '/draftProgram/compareDraftList';
const orderId = 10013633;

async function start() {
  const world = testWorld();
  const { ask } = await world.signIn('owner');
  return { world, ask, drafts: (await ask(LIST, { orderId })).obj.orderDraftSimpleList };
}

test("the differences in a draft's column add up to what its changes cost", async () => {
  const { ask, drafts } = await start();
  expect(drafts.map(({ draftSignStatus }) => draftSignStatus)).toEqual([1, 2, 2, 3, 2]);
  // Takes one draft of each status: signed (1), draft (2) and history (3).
  const draftSimpleList = [drafts[0], drafts[2], drafts[3]];
  const { spaceInfoList, draftSimpleInfoList } = (await ask(COMPARE, { orderId, draftSimpleList })).obj;
  const rows = spaceInfoList.flatMap(({ hardItemList, softResponseList }) => [
    ...hardItemList.map((row) => row.hardItemClassList),
    ...softResponseList.map((row) => row.softResponseClassList),
  ]);
  expect(new Set(rows.map((row) => row.length))).toEqual(new Set([3]));
  for (const [column, { solutionId, draftProfileNum }] of draftSimpleList.entries()) {
    const query = { solutionId, solutionVersionId: draftProfileNum, orderNum: orderId };
    const detail = (await ask('/solutionVersion/querySolutionVersionDetail', query)).obj;
    // A cell with nothing to show is an empty object, so its missing priceDiff counts as 0.
    const added = rows.reduce((total, row) => total + (row[column].priceDiff ?? 0), 0);
    expect(detail.originalSolutionTotalSalePrice + added).toBeCloseTo(draftSimpleInfoList[column].totalPrice);
  }
});

test("nobody lists or compares another's drafts, not even under an order of their own", async () => {
  const { world, drafts } = await start();
  const { ask } = await world.signIn('partner');
  const draftSimpleList = drafts.slice(0, 2);
  for (const answer of [
    await ask(LIST, { orderId }),
    await ask(COMPARE, { orderId, draftSimpleList }),
    await ask(COMPARE, { orderId: 10013902, draftSimpleList }),
  ]) {
    expect(answer.code).not.toBe(1);
  }
});
