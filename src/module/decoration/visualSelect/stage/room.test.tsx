/*
 * Runs the selection page in a browser, entered from an opened design, and checks what reaches the
 * save request. The helpers enter the page, pick a product in the open category and read the
 * product ids out of each saved version. The tests mix real presses with direct calls on the
 * visual store, so the steps depend on order: a room and category must be open before anything is
 * picked.
 */
import { asked, host } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { NavigatorStack } from 'pre_box';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { shown } from '../../decorate/decorate.testing';
import { openDesign } from '../../solution/openDesign.testing';
import { isCurrent, isDesigned, withChildren } from '../model/categories';
import { getSelectedCount, heatedRoomIds } from '../model/spaces';
import { visual, visualState } from '../model/visualSelectModel';
import { itemClick } from '../panels/panelActions';
import { listed, openCategory, openItem, openRoom } from '../visualSelect.testing';

const SAVE = '/solutionVersion/addSolutionVersion';

const pages = () => NavigatorStack.currentRoutes()?.map(({ routeName }) => routeName);
const topIs = (routeName: string) => eventually(() => expect(pages()?.at(-1)).toBe(routeName));

/**
 * Presses again on each try until the selection page is on top. The rooms arrive after that, and
 * `openCategory` can find nothing before they do.
 */
async function enterRoom(button: string) {
  // A page that has just come back takes no press yet.
  await eventually(() => {
    press(button);
    expect(pages()?.at(-1)).toBe('VisualSelectPage');
  });
  await eventually(() => expect(visualState().spaceDesignList.length).toBeGreaterThan(0));
}

/** Takes a product that is neither designed nor chosen. */
function pickNew() {
  // Reads the list of the open category. Leaving out the designed and the chosen product makes
  // sure the pick counts as a change. The id is returned as a string to match the digits that
  // `savedSkus` cuts from the request.
  const item = openItem();
  const [sku] = listed().filter((each) => !isDesigned(item, each) && !isCurrent(item, each));
  itemClick(item, sku);
  return String(sku.skuId);
}

/** The products in each version that the service was asked to save. */
const savedSkus = async () =>
  (await asked(SAVE)).map(({ roomList }) =>
    [...JSON.stringify(roomList).matchAll(/"skuId":(\d+)/g)].map(([, skuId]) => skuId),
  );

const isPicture = (element: Element) => element instanceof HTMLImageElement;

test('a room that is entered from a picture again holds what was saved in it', async () => {
  await openDesign();
  await page.getByRole('tab', { name: '图片', exact: true }).click();
  await page.getByLabelText('方案图片').first().click();
  await topIs('SolutionDetailShowBigImagePage');
  const skus: string[] = [];
  // The second round starts from a room entered anew, so finding both products in the second save
  // shows that the first was kept.
  for (const category of ['沙发', '吊灯']) {
    await enterRoom('去选配');
    await openCategory('客厅', category);
    skus.push(pickNew());
    press('保存全屋');
    await topIs('SolutionDetailShowBigImagePage');
    await hides('保存全屋');
    // The elements come topmost first, so the first image found is the one seen at the centre.
    const inFront = () => document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
    await eventually(() => expect(inFront().find(isPicture)?.src).toContain(skus.at(-1)));
  }
  const [first, second] = await savedSkus();
  expect(first).toContain(skus[0]);
  expect(second).toEqual(expect.arrayContaining(skus));
});

test('after a slow save, the room compares with what was saved', async () => {
  await openDesign();
  await enterRoom('自助搭配');
  await openCategory('客厅', '吊灯');
  const lamp = pickNew();
  // Taken with only the lamp changed, so it is the total that the running save should leave in the
  // draft.
  const price = visualState().totalPrice;
  await openCategory('客厅', '茶几');
  press('保存全屋');
  // As on a page that is free again, because its save takes so long.
  const table = pickNew();
  await eventually(() => expect(visualState().draft?.totalPrice).toBe(price));
  // The table was picked after the save began. It stays as the single change and holds the page
  // open.
  expect([pages()?.at(-1), getSelectedCount(visualState())]).toEqual(['VisualSelectPage', 1]);

  // Restoring goes back to the saved room with the new lamp, not to the design as first opened.
  visual.restoreCurrentSpace({ keepsPicture: false });
  expect([visualState().totalPrice, getSelectedCount(visualState())]).toEqual([price, 0]);
  await openCategory('客厅', '吊灯');
  // The design's own lamp now differs from the saved one, so returning to it counts as a change.
  visual.skuItemSelect(listed().filter((sku) => isDesigned(openItem(), sku))[0]);
  expect(getSelectedCount(visualState())).toBe(1);
  // A second press within a second is part of the first.
  await eventually(() => {
    if (pages()?.at(-1) === 'VisualSelectPage') press('保存全屋');
    expect(pages()?.at(-1)).toBe('SolutionDetailPage');
  });
  const [first, second = []] = await savedSkus();
  expect(first).toContain(lamp);
  expect(second.filter((skuId) => [lamp, table].includes(skuId))).toEqual([]);
  expect(shown().solutionVersionId).not.toBeNull();
});

test('a heating that is not offered for its new rooms is not saved at its old price', async () => {
  await openDesign();
  await enterRoom('自助搭配');
  await openCategory('全屋', '地暖');
  const path = '/productprogram/v529/queryHardSkuList';
  // The last product listed is chosen, and the rest form a later answer in which it is missing.
  const [chosen, ...others] = listed().toReversed();
  visual.skuItemSelect(withChildren(chosen, []));
  // One query fails and another succeeds without the chosen heating, so no new price for it ever
  // arrives.
  await host.answers({ path, status: 500 }, { path, answer: { code: 1, obj: others } });
  visual.setHeatedRooms(heatedRoomIds(visualState().spaceDesignList).slice(1));
  await visual.spaceHardCategoryClick(openItem());
  openRoom('客厅');
  visual.restoreCurrentSpace({ keepsPicture: false });
  visual.restoreCurrentSpace({ keepsPicture: false });
  press('保存全屋');
  await shows('所选地暖不适用于当前的地暖空间');
  // The message appears in place of a save, and no request was sent.
  expect(await asked(SAVE)).toEqual([]);
});
