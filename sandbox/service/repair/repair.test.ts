/*
 * Checks through the endpoints who may change a repair and when, and which homes a landlord can
 * name in one.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

test('a repair is changed only by its owner, and only until it is taken on', async () => {
  const { signIn, staff } = testWorld();
  const [resident, owner] = [await signIn('resident'), await signIn('owner')];
  const cancel = { taskId: 'BX860106', taskType: 2 };
  // Code 0 is the refusal here: the task belongs to a home of the resident, not of this owner.
  expect((await owner.ask('/maintain/addTask', cancel)).code).toBe(0);
  await staff('Take on repair BX860106', { user: 'resident' });
  expect((await resident.ask('/maintain/addTask', cancel)).code).toBe(0);

  const evaluate = async (taskId: string) =>
    (await resident.ask('/maintain/addServiceEvaluation', { taskId })).obj;
  // The first task has only been taken on, the second is repaired and can be evaluated once. The
  // calls run in this order, which the last result depends on.
  expect([await evaluate('BX860106'), await evaluate('BX860103'), await evaluate('BX860103')]).toEqual([
    false,
    true,
    false,
  ]);
});

test('a valet order in delivery is among the homes that a repair can name', async () => {
  const { ask } = await testWorld().signIn('landlord');
  const { maintainList } = (await ask('/maintain/getMaintainUserInfo')).obj;
  expect(maintainList.map(({ orderId }) => orderId)).toEqual([10015005, 10015025, 10015006]);
});
