/*
 * Runs the invitation endpoints against a fresh test world per case and checks their answers. The
 * table case covers refused codes; the other two follow an inviter and a friend through binding,
 * draws and totals. State carries over between requests in one world, so the order of the asks
 * matters.
 */
import { expect, test } from 'vitest';
import { testWorld } from '../world.testing';

const BIND = '/toc/bindInviteCodeAndUser';
const DRAW = '/toc/doOldUserLuckyDraw';

test.each([
  ['new', 'XXXXXX', '邀请码不存在'],
  ['new', 'KV1002', '不能使用自己的邀请码'],
  ['new', 'KV1004', '该邀请码尚未生效'],
  ['family', 'KV1010', '您已使用过邀请码'],
  ['partner', 'KV1001', '仅限新用户参与'],
])('%s cannot bind %s: %s', async (person, inviteCode, msg) => {
  const { ask } = await testWorld().signIn(person);
  expect((await ask(BIND, { inviteCode })).obj).toEqual({ qualified: false, msg });
});

test('a friend who paid gives the inviter three draws, and nobody else any', async () => {
  const world = testWorld();
  const [owner, stranger] = await Promise.all([world.signIn('owner'), world.signIn('partner')]);
  // Only the friend's inviter may draw for this payment: the stranger gets a refusal with code 0,
  // not an empty answer.
  const paid = { inviterUserId: 2103 };
  expect((await stranger.ask(DRAW, paid)).code).toBe(0);
  for (const inviterUserId of [2102, 2104])
    expect((await owner.ask(DRAW, { inviterUserId })).obj).toBeFalsy();

  const before = (await owner.ask('/toc/getInviteInformation')).obj.moneyTotal;
  let won = 0;
  // won equals the returned moneyTotal only because this friend has no packets beforehand. After
  // three draws the next answer is empty.
  for (const times of [2, 1, 0]) {
    const { obj } = await owner.ask(DRAW, paid);
    won += obj.money;
    expect(obj).toMatchObject({ times, moneyTotal: won });
  }
  expect((await owner.ask(DRAW, paid)).obj).toBeFalsy();
  expect((await owner.ask('/toc/getInviteInformation')).obj.moneyTotal).toBe(before + won);
});

test('a charity order neither makes its starter a customer nor earns the inviter any draws', async () => {
  const world = testWorld();
  const [owner, friend] = await Promise.all([world.signIn('owner'), world.signIn('new')]);
  const order = { solutionId: 3031, liveIdList: [4201] };
  // The order must succeed first, or the checks below would prove nothing about charity orders.
  expect((await friend.ask('/bidding/startSolutionDownOrder', order)).code).toBe(1);
  expect((await friend.ask('/toc/queryCurrentUserIsOldOrNew')).obj.old).toBe(false);
  expect((await friend.ask(BIND, { inviteCode: 'KV1001' })).obj.qualified).toBe(true);
  expect((await owner.ask(DRAW, { inviterUserId: 1002 })).obj).toBeFalsy();
});
