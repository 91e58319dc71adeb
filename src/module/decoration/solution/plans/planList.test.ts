import { expect, test, vi } from 'vitest';
import type { PlanEntry } from '../../decorate/types';
import { hasFooter, initialPlanState, type PlanPageState, shipToPlanDetail } from './planList';

const list = { ...initialPlanState({ houseInfo: '{"orderId":5}' }), hasPayed: true };

test.for<[PlanEntry, boolean, string, object]>([
  [
    { signStatus: 1, solutionId: 1 },
    true,
    'DecoratePlanGuidePage2',
    { orderId: 10041520, dataType: 'solution' },
  ],
  [{ signStatus: 1, purchaseType: 4 }, false, 'WholeListPage', { orderId: 5 }],
  [{ signStatus: 1, solutionId: 1, hasRead: 0 }, false, 'SolutionDetailPage', { dataType: 'order' }],
  [{ signStatus: 1 }, false, 'SolutionExcelPage', { orderNum: 5 }],
  [{ solutionId: 1, hasRead: 0 }, false, 'DecoratePlanGuidePage2', { programId: 1, orderId: 5 }],
  [{ solutionId: 1, purchaseType: 4 }, false, 'SolutionDetailPage', { programId: 1 }],
])('the entry %o (trial: %s) opens %s', ([entry, experienceVirtual, route, params]) => {
  const push = vi.fn();
  shipToPlanDetail({ push }, { ...list, experienceVirtual }, entry);
  expect(push.mock.calls).toMatchObject([[route, params]]);
});

test.for<[Partial<PlanPageState>, boolean]>([
  [{}, true],
  [{ neighborProgramNum: 0 }, false],
  [{ bottomFlag: 2, hasTask: true }, false],
  [{ orderStatus: 16, orderSubStatus: 163 }, true],
  [{ orderStatus: 16, orderSubStatus: 163, queryType: 2 }, false],
  [{ orderStatus: 17 }, false],
  [{ orderStatus: 17, isLoan: true }, true],
])('with %o the footer shows: %s', ([fields, isShown]) => {
  expect(hasFooter({ ...list, ...fields })).toBe(isShown);
});
