/*
 * Loads the house page with much data or few steps and checks what it costs in slow frames, in
 * memory and in renders. The first scene replaces the service's answer before the page starts,
 * because the page asks for its list while it opens. The other two start as a new user and work
 * through the house editor.
 */
import { expect, repeat, scene } from '../scene';

const open = 'rn://decoration/HousePropertyPage';

scene('300 houses scroll evenly', async ({ phone, bench }) => {
  await bench.rewrite<{ houseList: object[] }>('/productprogram/queryUserHouseList', ({ houseList }) => ({
    houseList: repeat(houseList, 300, (index) => ({ customerHouseId: index + 1 })),
  }));
  await phone.start({ open });
  const cells = '[aria-label=房产图片]';
  const scroll = await bench.scrollToEnd(phone.bundle('decoration').locator(cells), { cells });
  expect(scroll.over50ms).toBe(0);
});

scene('the house editor leaves nothing behind', async ({ phone, bench }) => {
  await phone.start({ open, user: 'new' });
  const app = phone.bundle('decoration');
  const left = await bench.leftAfter(10, async () => {
    await app.tap('添加房产');
    await app.see('装修地址');
    await phone.back();
    // Waits until the editor is gone, so that a round never begins while the last one is still
    // closing.
    await app.seeNo('装修地址');
  });
  expect(left.heapRatio).toBeLessThanOrEqual(1.2);
  expect(left.timers).toBeLessThanOrEqual(0);
});

scene('typing a community name leaves the list below alone', async ({ phone, bench }) => {
  await phone.start({ open, user: 'new' });
  const app = phone.bundle('decoration');
  await bench.tapToText(app.button('添加房产'), '装修地址');
  await app.tap(/^装修地址/);
  await app.tap('南京市');
  await app.tap(/^小区名称/);
  const counts = await bench.countRenders(app.getByText('您名下尚无相关房产'), () =>
    app.type('搜索小区', '紫麓'),
  );
  // Typing must render something outside the message, or the zero inside it would prove nothing.
  expect(counts.rendersOutside).toBeGreaterThan(0);
  expect(counts.rendersInside).toBe(0);
});
