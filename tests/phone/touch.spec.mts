import { setTimeout as sleep } from 'node:timers/promises';
import { expect, type OnPhone, test } from './phone.mts';

type Phone = Awaited<ReturnType<OnPhone['openPhone']>>;

const hasLeft = ({ host }: Phone) =>
  host.log.some(({ operation }) => /^(finish|pop.*Controller)$/.test(operation));

test('nothing below a loading toast takes a touch', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/CommodityChange?orderNum=10012987');
  await phone.force({ path: '/productOrder/customerConfirm', delay: 5000 });
  const arrow = await phone.reach('返回');
  await phone.press('确认变更');
  await phone.touch(arrow.x, arrow.y);
  expect(hasLeft(phone)).toBe(false);
  await phone.seeNo('确认变更');
  await phone.touch(arrow.x, arrow.y);
  expect(hasLeft(phone)).toBe(true);
});

test('a later page of a pager scrolls, and a strip on it leaves it in place', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/HomePage', { user: 'resident' });
  const place = async () => (await phone.reach('一键报修')).x;
  const x = await place();
  await phone.swipe({ x: 188, y: 690 }, { x: 188, y: 406 });
  await phone.see('陈先生');
  await phone.swipe({ x: 300, y: 447 }, { x: 75, y: 447 });
  await phone.seeNo('陈先生');
  await phone.swipe({ x: 75, y: 447 }, { x: 300, y: 447 });
  await phone.see('陈先生');
  expect(await place()).toBe(x);
});

test("a list in a sheet scrolls back before a pull closes the sheet, which on Android takes the sheet's head", async ({
  openPhone,
  os,
}) => {
  const phone = await openPhone('rn://decoration/HomePage', { online: false });
  const houseList = Array.from({ length: 9 }, (_, index) => ({
    customerHouseId: index + 1,
    buildingName: `${index + 1}号院`,
  }));
  await phone.force({
    path: '/productprogram/queryUserHouseList',
    times: 9,
    answer: { code: 1, obj: { houseList } },
  });
  await phone.setOnline(true);
  await phone.press(/^切换房产/);
  await phone.swipe({ x: 188, y: 731 }, { x: 188, y: 406 });
  await phone.see('9号院');
  await phone.swipe({ x: 188, y: 487 }, { x: 188, y: 731 });
  await phone.see('切换房产');
  await phone.swipe({ x: 188, y: 487 }, { x: 188, y: 731 });
  await phone.swipe({ x: 188, y: 487 }, { x: 188, y: 731 });
  if (os === 'android') {
    const { x, y } = await phone.reach('切换房产');
    await phone.swipe({ x, y }, { x, y: y + 250 });
  }
  await phone.seeNo('切换房产');
});

test('a grey button does nothing', async ({ openPhone }) => {
  const phone = await openPhone('rn://decoration/HomePage');
  for (const step of ['Finish construction', 'Deliver the furniture']) await phone.host.staff(step, 10012987);
  await phone.press(/^切换房产/);
  await phone.press('梧桐里小区国际花园东苑');
  await phone.press('关闭');
  await phone.press('反馈问题');
  const { x, y } = await phone.reach('提交');
  await phone.touch(x, y);
  await phone.touch(x - 30, y);
  await phone.see('提交');
});

test('the header waits for the finger before it moves the list below it', async ({ openPhone, os }) => {
  test.skip(os === 'ios', 'There the header follows the finger.');
  const phone = await openPhone('rn://decoration/HomePage', { user: 'resident' });
  await phone.see('一键报修');
  const engine = phone.engine;
  // The stages grow when they come.
  await engine.rest();
  // It stands between the header and the list.
  const stage = engine.find((node: object) => engine.textOf(node) === '设计新家');
  const top = () => engine.rectOf(stage)[1];
  const before = top();
  const { letGo } = engine;
  let atRelease: number | undefined;
  engine.letGo = (...list: unknown[]) => {
    atRelease = top();
    letGo.apply(engine, list);
  };
  await engine.finger.drag({ x: 180, y: 700 }, { x: 180, y: 500 }, 60);
  expect(atRelease).toBe(before);
  await expect.poll(top).toBeLessThan(before);
});

test('the header waits for a finger that rests, and opens again after a pull that began further down', async ({
  openPhone,
  os,
}) => {
  test.skip(os === 'ios', 'There the header follows the finger.');
  const phone = await openPhone('rn://decoration/HomePage', { user: 'resident' });
  const engine = phone.engine;
  const { node } = await phone.reach('一键报修');
  await engine.rest();
  const stage = engine.find((view: object) => engine.textOf(view) === '设计新家');
  const top = () => engine.rectOf(stage)[1];
  const before = top();
  const list = engine.around(node).find(({ view }: { view: string }) => /ScrollView$/.test(view));
  engine.scrollEvent(list, 'ScrollBeginDrag');
  engine.scrollTo(list, 0, 300);
  await sleep(1500);
  expect(top()).toBe(before);
  engine.scrollEvent(list, 'ScrollEndDrag');
  await expect.poll(top).toBeLessThan(before);
  // Then the refresh control takes the finger, whose end the list never reports (onTouchEvent in ReactScrollView.java).
  engine.scrollEvent(list, 'ScrollBeginDrag');
  engine.scrollTo(list, 0, 0);
  await expect.poll(top).toBe(before);
});

test('what a list opens at its end is there after a fling', async ({ openPhone, os }) => {
  const link = 'rn://decoration/DNACaseList?buildingId=510101&customerHouseId=7004&orderId=10013902';
  const phone = await openPhone(link, { user: 'partner' });
  await phone.see('都市留白');
  for (let times = 0; times < 6; times += 1) await phone.swipe({ x: 188, y: 650 }, { x: 188, y: 162 });
  // An iPhone's list asks for a second pull.
  if (os === 'ios') {
    await phone.swipe({ x: 188, y: 406 }, { x: 188, y: 430 });
    await phone.swipe({ x: 188, y: 650 }, { x: 188, y: 162 });
  }
  await phone.see('多空间自由搭配');
});

test('the buttons at the top of the own page take presses before it was scrolled', async ({ openPhone }) => {
  const phone = await openPhone('rn://user/UserHomePage');
  await phone.press('设置');
  expect(phone.pages).toEqual([{ kind: 'setting' }]);
});

test('a comment is answered to its own author when it is touched at its lower edge', async ({
  openPhone,
}) => {
  const phone = await openPhone('rn://life/Home', { size: 'small' });
  const engine = phone.engine;
  const { x } = await phone.reach(/^王静怡回复/);
  // Small buttons learn from their layout how far they reach.
  await engine.rest();
  const comment = engine.find(
    (node: object) => engine.isPressable(node) && /^王静怡回复/.test(engine.nameOf(node)),
  );
  const [, top, , height] = engine.rectOf(comment);
  await phone.touch(x, top + height - 2);
  await phone.reach('回复王静怡');
});
