import { expect, repeat, scene } from '../scene';

scene('500 posts with pictures scroll evenly', async ({ phone, bench }) => {
  await bench.rewrite<object[]>('/shareorder/getList', (posts) =>
    repeat(posts, 500, (index) => ({ shareOrderId: index + 1 })),
  );
  await phone.start({ open: 'rn://life/NewHomeSun' });
  const cells = '[aria-label=查看大图]';
  const scroll = await bench.scrollToEnd(phone.bundle('life').locator(cells), { cells });
  expect(scroll.over50ms).toBe(0);
});
