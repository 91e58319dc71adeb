/*
 * Pins down how signing, payment and delivery data decide the block of the confirming stage and
 * whether another design can be chosen, and checks the fallbacks for frames with little or no
 * data.
 */
import { expect, test } from 'vitest';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import type { FrameContent } from '../../mainFrame/MainFrame';
import { canChooseDesign, confirmBlockType, nodesOf, stageOf } from './stages';

const { CONFIRM_BLOCK_TYPE: type, NODE_ID } = HomeFrameConst;
const solutionInfo = { solutionId: 1 };
/**
 * With status 4, sub-status 161 counts as unsigned and 163 as signed, which holds only while
 * `Code.state_sign` is 4.
 */
const signing = { orderStatus: 4, orderSubStatus: 161 };
const signed = { orderStatus: 4, orderSubStatus: 163 };

// The row with `deliveryInfo: {}` shows that an empty object counts as no delivery, so payment
// decides. The last two rows enclose the start of construction: 3 still waits, 4 builds.
test.for<[FrameContent, object, number]>([
  [{}, signed, type.noSolution],
  [{ solutionInfo: { solutionImgUrl: '' } }, signed, type.noSolution],
  [{ solutionInfo }, signing, type.waitConfirmSolution],
  [{ solutionInfo, deliveryInfo: {}, masterOrderInfo: { unpaidMoney: 5 } }, signed, type.waitPay],
  [{ solutionInfo, masterOrderInfo: { unpaidMoney: 0 } }, signed, type.payAlready],
  [{ solutionInfo, deliveryInfo: { hardOrderStatus: 3 } }, signed, type.waitConfirmConstruct],
  [{ solutionInfo, deliveryInfo: { hardOrderStatus: 4 } }, signed, type.inConstruction],
])('%j is block %#', ([content, house, block]) => {
  expect(confirmBlockType(content, house)).toBe(block);
});

test.for<[FrameContent, object, boolean]>([
  [{}, { orderStatus: 3 }, true],
  [{ solutionInfo }, signing, true],
  [{ solutionInfo, masterOrderInfo: { unpaidMoney: 5 } }, { ...signing, orderSubStatus: 162 }, false],
  [{ solutionInfo, masterOrderInfo: { unpaidMoney: 0 } }, signing, false],
  [{ solutionInfo }, signed, false],
])('with %j in %j another design can be chosen: %s', ([content, house, canChoose]) => {
  expect(canChooseDesign(content, house)).toBe(canChoose);
});

test('every stage has something to say when the frame says nothing of it', () => {
  // `undefined` and 99 take the path of an unknown node.
  for (const nodeId of [undefined, ...Object.values(NODE_ID), 99]) {
    expect(stageOf(nodeId, {}).title).not.toBe('');
  }
  expect(nodesOf([])).toHaveLength(6);
  expect(nodesOf([null, {}, { nodeId: 4 }])).toEqual([{ nodeId: 4 }]);
});
