/*
 * Checks how evenly the detail page of a solution scrolls, and how the time to the first total in
 * the editor grows with the number of items. For the second, the response is rebuilt with a given
 * number of pieces a room, and a script in the page measures from the end of that response to the
 * total. Two sizes are then compared, both in price and in time.
 */
import { expect, median, scene } from '../scene';

scene('a solution of 12 rooms with 40 items each scrolls evenly', async ({ phone, bench }) => {
  await phone.start({ open: 'rn://decoration/SolutionDetailPage?programId=3401' });
  const app = phone.bundle('decoration');
  await app.tap('知道了');
  const cells = '[aria-label=空间效果图]';
  const scroll = await bench.scrollToEnd(app.locator(cells), { cells });
  expect(scroll.over50ms).toBe(0);
});

interface Solution {
  spaceDesignList: { newRoomId: number; optionalSoftResponseList: { furnitureDefault?: object }[] }[];
}

const DETAIL = '/solutionVersion/querySolutionVersionDetail';
const ROOMS = 12;
const FIRST_ITEM = 900_000_000;

/** Runs in the page. Notes the time from the end of the response to the first total. */
function watchTotal(path: string) {
  const observer = new MutationObserver(() => {
    const response = performance.getEntriesByType('resource').find(({ name }) => name.endsWith(path));
    // Text content joins neighbouring elements without a space, unlike the button's name that the
    // scene looks for.
    if (!response || !/\d元选配明细/.test(document.body.textContent ?? '')) return;
    // Stops at the first total, so later changes add no second measure.
    observer.disconnect();
    // Without an end, the measure runs until now.
    performance.measure('total', { start: response.startTime + response.duration });
  });
  observer.observe(document, { subtree: true, childList: true, characterData: true });
}

/** Gives each room so many pieces of furniture, all of them replaced for one yuan more. */
function withFurniture(solution: Solution, count: number) {
  // Ids don't repeat across rooms: with 40 pieces a room, room 2 starts at 900,000,080, right
  // after the last of room 1.
  const idOf = (room: number, index: number) => FIRST_ITEM + room * count + index;
  const spaceDesignList = solution.spaceDesignList.map((space, room) => {
    // Any item with default furniture serves as the pattern; a room that has none gets no pieces.
    const model = space.optionalSoftResponseList.find(({ furnitureDefault }) => furnitureDefault);
    const pieces = Array.from({ length: model ? count : 0 }, (_, index) => {
      const itemId = idOf(room, index);
      const furnitureDefault = { ...model?.furnitureDefault, itemId };
      return {
        ...model,
        itemId,
        superKey: String(itemId),
        itemType: 0,
        productItemType: 0,
        furnitureDefault,
      };
    });
    return { ...space, optionalSoftResponseList: pieces };
  });
  // Each record refers to its piece by the same id and adds one yuan, which makes the total tell
  // how many pieces were counted.
  const solutionRoomDetailVoList = spaceDesignList.map(({ newRoomId, optionalSoftResponseList }) => ({
    newRoomId,
    solutionVersionRecordList: optionalSoftResponseList.map(({ itemId, furnitureDefault }) => ({
      itemType: 0,
      operationType: 3,
      defaultItemId: itemId,
      newItemFrontDto: { furnitureSelected: { ...furnitureDefault, skuId: 1, priceDiff: 1 } },
    })),
  }));
  return { ...solution, spaceDesignList, solutionRoomDetailVoList };
}

// The editor shows one room at a time, so its first total waits for the draft and for little else.
scene('building the draft and its total grows linearly with the items', async ({ phone, bench }) => {
  async function responseToTotal(count: number) {
    await bench.rewrite<Solution>(DETAIL, (solution) => withFurniture(solution, count));
    const times = [];
    let total = 0;
    for (let round = 0; round < 3; round += 1) {
      await phone.start({ open: 'rn://decoration/DecorateSelectionPage?programId=3401' });
      const bar = phone.bundle('decoration').getByRole('button', { name: /\d元 选配明细$/ });
      // Without its commas, "12,345元" parses to 12345, as parsing stops at the first character
      // that isn't part of the number.
      total = Number.parseFloat((await bar.innerText()).replaceAll(',', ''));
      // Runs in the bundle's frame, whose own timeline holds the measure.
      times.push(await bar.evaluate(() => performance.getEntriesByName('total')[0].duration));
    }
    return bench.report(`${count} items a room`, { ms: Math.round(median(times)), total });
  }

  // Must be added before the first start, as it only runs in documents loaded afterwards.
  await phone.page.addInitScript(watchTotal, DETAIL);
  const [small, large] = [await responseToTotal(40), await responseToTotal(320)];
  // 12 rooms with 280 more pieces each make 3,360 yuan. A lower difference would mean that pieces
  // were left out and the times don't compare.
  expect(large.total - small.total).toBe(ROOMS * (320 - 40));
  // 320 items are 8 times 40, so linear growth stays within 8 times the time.
  expect(large.ms).toBeLessThanOrEqual(8 * small.ms);
});
