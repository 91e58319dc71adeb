/*
 * Turns a few posts into a list of 500, served ten at a time, and scrolls through it to the end.
 * The scene checks how many pages were asked for and that no frame was slow.
 */
import { expect, repeat, scene } from '../scene';

const POSTS = 500;
const PAGE_SIZE = 10;

scene(`${POSTS} posts with pictures scroll evenly, page after page`, async ({ phone, bench }) => {
  let seeded: object[] | undefined;
  await bench.rewrite<object[]>(
    '/shareorder/getList',
    (posts, { page }) => {
      // Later pages repeat the posts of the first response too, so they are full whatever the
      // service itself returns for them.
      seeded ??= posts;
      // Page 3 gets the ids 30 to 39, so no two pages share an id.
      return repeat(seeded, PAGE_SIZE, (index) => ({ shareOrderId: Number(page) * PAGE_SIZE + index }));
    },
    { totalCount: POSTS, totalPage: POSTS / PAGE_SIZE },
  );
  await phone.start({ open: 'rn://life/NewHomeSun' });
  const cells = '[aria-label=查看大图]';
  const scroll = await bench.scrollToEnd(phone.bundle('life').locator(cells), { cells });
  expect(await phone.asked('/shareorder/getList')).toHaveLength(POSTS / PAGE_SIZE);
  expect(scroll.over50ms).toBe(0);
});
