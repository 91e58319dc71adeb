/*
 * Checks what the shared solution model holds after loads that fail, overlap or follow another use
 * of the model. The tests load cases from the sandbox host, make one of the two requests of a load
 * fail or answer late, and then compare the held case and the owners of the held rooms. Because
 * the model is shared, it is cleared before each test.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { beforeEach, expect, test } from 'vitest';
import { SolutionType } from '../../decorate/DecorateConst';
import { solutions as solutionModel, shown as solutionState } from '../../decorate/decorate.testing';

const CASE = '/productprogram/queryProgramDetailNew';
const ROOMS = '/productprogram/v529/querySpaceDesignList';

const load = (programId: number) => solutionModel.queryDataForSolutionForWeb({ programId });

/** The held case, and the cases that the held rooms belong to. */
function held() {
  // The case id is read out of the room id by dropping its last two digits: 304201 / 100 rounds
  // down to 3042. The Set folds the rooms of one case into a single owner.
  const { solutionData, productData } = solutionState();
  const owners = productData.map(({ spaceDesignId }) => Math.floor(Number(spaceDesignId) / 100));
  return [solutionData?.solutionId, [...new Set(owners)]];
}

beforeEach(() => solutionModel.clearData());

// A failed case request for another case clears case and rooms, a failed rooms request keeps the
// new case without rooms, and a failed reload of the same case keeps both.
test.for([
  [3042, CASE, [undefined, []]],
  [3042, ROOMS, [3042, []]],
  [3031, CASE, [3031, [3031]]],
] as const)('after case 3031, loading %i with %s failing leaves %j', async ([programId, path, left]) => {
  await startHost();
  await load(3031);
  await host.answers({ path, status: 500 });
  const loading = load(programId);
  // Checked before awaiting: starting a load does not yet drop what is held.
  expect(held()).toEqual([3031, [3031]]);
  // The page asks again then.
  expect(await loading).toBe(false);
  expect(held()).toEqual(left);
});

test.for([CASE, ROOMS])('a late response of %s leaves the newer case alone', async (path) => {
  await startHost();
  await host.answers({ path, delay: 400 });
  const late = load(3031);
  // The second load waits until the first has sent its request, so that the first really is the
  // older one.
  await expect.poll(() => asked(path)).toHaveLength(1);
  await Promise.all([load(3042), late]);
  expect(held()).toEqual([3042, [3042]]);
});

test("a case has its own rooms after an order's page has used the model", async () => {
  await startHost();
  solutionModel.setDataType(SolutionType.order);
  await load(3031);
  expect(held()).toEqual([3031, [3031]]);
});
