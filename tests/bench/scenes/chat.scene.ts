import { expect, scene } from '../scene';

const open = 'rn://im/ChatRoom?token={token}';
const cells = '[data-testid=message]';

scene('2,000 chat messages scroll evenly, and typing renders none', async ({ phone, page, bench }) => {
  await phone.start({ idle: '' });
  await page.evaluate((app_router) => {
    const { host } = window;
    const rows = Array.from({ length: 2000 }, (_, index) => ({
      id: `m${index}`,
      msgType: 1,
      content: `第${index}条消息，${'请问工地进度怎么样了'.repeat(index % 4)}`,
      from: index % 2 ? 'xiaoKel' : '1001',
      createTime: Date.now() - index * 400_000,
      readStatus: 1,
      localStatus: 2,
    }));
    // One page holds them all, in place of a hundred taps.
    host.chat.query = () => rows;
    host.screen.openBundle?.('im', { app_router: app_router.replace('{token}', host.token) });
  }, open);
  const chat = phone.bundle('im');
  await chat.see('第0条消息');

  const scroll = await bench.scrollToEnd(chat.locator(cells), { cells, step: 200 });
  await chat.see('第1999条消息');
  const counts = await bench.countRenders(chat.locator(cells), () =>
    chat.getByRole('textbox').pressSequentially('hello'),
  );
  expect(counts.rendersOutside).toBeGreaterThan(0);
  expect(counts.rendersInside).toBe(0);
  expect(scroll.over50ms).toBe(0);
});
