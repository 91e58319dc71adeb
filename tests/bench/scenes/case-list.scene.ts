import { expect, repeat, scene } from '../scene';

const open = 'rn://decoration/TaocanDnaListPage?storeId=1101&orderId=10014210';

scene('500 cases scroll evenly', async ({ phone, bench }) => {
  await bench.rewrite<{ productList: object[] }>('/homeCard/getProductBoard', ({ productList }) => ({
    productList: repeat(productList, 500, (index) => ({ productId: index + 1 })),
    totalPage: 0,
  }));
  await phone.start({ open });
  const app = phone.bundle('decoration');
  const scroll = await bench.scrollToEnd(app.button('选这套'), { cells: '[aria-label=更多效果图]' });
  await app.see('没有更多了');
  expect(scroll.over50ms).toBe(0);
});

scene('one case video is loaded at a time', async ({ phone, bench }) => {
  // The first case has a video.
  await bench.rewrite<{ productList: object[] }>('/homeCard/getProductBoard', ({ productList }) => ({
    productList: repeat(productList.slice(0, 1), 3, (index) => ({ productId: index + 1 })),
    totalPage: 0,
  }));
  await phone.start({ open });
  const app = phone.bundle('decoration');
  let mostVideos = 0;
  for (let round = 0; round < 4; round += 1) {
    await app.button('播放视频').first().click();
    mostVideos = Math.max(mostVideos, await app.locator('video').count());
  }
  expect(bench.report('case videos', { mostVideos })).toEqual({ mostVideos: 1 });
});
