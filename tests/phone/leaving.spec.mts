/*
 * Leaves pages in the phone's own way, then looks at the text that appears or at the operations in
 * the host's log. The last tests hold back an answer, so that a cover still lies on the page when
 * it should be left.
 */
import { expect, test } from './phone.mts';

test('a page that asks first does so at the back key and at the swipe', async ({ openPhone }) => {
  const jsonObj = JSON.stringify({ info: { userId: 2103, times: 3 } });
  const phone = await openPhone(`rn://decoration/OpenRedPackagePage?jsonObj=${jsonObj}`, { user: 'owner' });
  await phone.see('您有3次拆红包机会');
  await phone.leavePage();
  await phone.see('您还有3次抽奖机会未使用哦');
});

test('a person leaves a page the way that the phone has for it', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/CityPick');
  await phone.see('上海市');
  await phone.leavePage();
  await expect
    .poll(() => phone.host.log.map(({ operation }) => operation))
    .toEqual(expect.arrayContaining([expect.stringMatching(/^(finish|pop)/)]));
});

for (const [cover, user, link, button, path] of [
  ['a loading toast', 'owner', 'HousePropertyPage', '编辑', '/homeBuilding/queryHouseAddEditCount'],
  [
    'a spinner',
    'resident',
    'RepairInfoPage?taskId=BX860106',
    '修改申请',
    '/maintain/queryMaintainRecordDetail',
  ],
]) {
  test(`no page is left while ${cover} covers it`, async ({ openPhone }) => {
    const phone = await openPhone(`rn://decoration/${link}`, { user });
    // The place is found before the delay is forced. The tap then goes straight to the engine, and
    // the leaving follows while the 3000 ms still run.
    const { x, y } = await phone.reach(button);
    await phone.force({ path, delay: 3000 });
    await phone.engine.finger.tap(x, y);
    await phone.engine.leave();
    // The pattern takes two whole names, while the test above accepts whatever starts with finish
    // or pop.
    const exits = phone.host.log.filter(({ operation }) => /^(finish|popViewController)$/.test(operation));
    expect(exits).toEqual([]);
  });
}
