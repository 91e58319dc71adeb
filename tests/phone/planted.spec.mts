/*
 * Opens pages of the planted bundle to check the phone itself: that it names faults, and that it
 * behaves like the system it stands for. An expected fault is taken out with `splice(0)`, because
 * the fixture fails a test for whatever is left in `phone.faults`. Where a fault depends on the
 * layout, `lookAtPage` has to run first.
 */
import { expect, type OnPhone, test } from './phone.mts';

/**
 * No link is given, as the bundle takes its place. Pages that need the log-in are opened with the
 * user `none`.
 */
const open = ({ openPhone }: Pick<OnPhone, 'openPhone'>, page: string, user = 'owner') =>
  openPhone(undefined, { user, bundle: 'planted', props: { page } });

test('the phone names a text that is set while letters are being composed', async ({ openPhone }) => {
  const phone = await open({ openPhone }, 'LateField');
  await phone.compose('late', 'ni', '你');
  // After the first letter, n, the field still has its old value, the empty text. Setting that
  // would break off the composing before 你 is reached.
  expect(phone.faults.splice(0)[0]).toContain('"" is set over "n" while letters are being composed');
});

test('the phone names a covered field, a wrong argument, a loose text and a lost style', async ({
  openPhone,
}) => {
  const phone = await open({ openPhone }, 'Refused');
  // The covered field can only be found once the keyboard is up, so this comes before the look at
  // the page.
  await expect.poll(() => phone.engine.hasKeyboard).toBe(true);
  phone.lookAtPage();
  // Joined into one text, as the order of the faults doesn't matter.
  const faults = phone.faults.splice(0).join('\n');
  expect(faults).toMatch(/the keyboard covers .* of the field "covered" in Refused/);
  expect(faults).toMatch(/Vibration.vibrate: .* is string, not number/);
  expect(faults).toMatch(/"loose" stands outside a Text in Refused/);
  expect(faults).toMatch(/refuses width: 50vw/);
  expect(faults).toMatch(/loses backgroundColor: "greyish"/);
});

test('the keyboard takes the touches of a button below it', async ({ openPhone }) => {
  const phone = await open({ openPhone }, 'CoveredButton');
  await expect.poll(() => phone.engine.hasKeyboard).toBe(true);
  const button = phone.engine.find((node: object) => phone.engine.nameOf(node) === 'covered');
  const [left, top] = phone.engine.rectOf(button);
  // Touches a bare point 10 points inside the button's corner, so whatever lies on top there gets
  // it. With the keyboard up that isn't the button.
  await phone.touch(left + 10, top + 10);
  await phone.see('pressed 0 times');
  // Without the focus the keyboard goes, and the same point now reaches the button.
  phone.engine.blur(phone.engine.focused);
  await phone.touch(left + 10, top + 10);
  await phone.see('pressed 1 times');
});

test("Android's keys take the touches of a button below them", async ({ openPhone, os }) => {
  const phone = await open({ openPhone }, 'LowButton');
  await phone.see('low');
  phone.lookAtPage();
  const fault = expect.stringContaining('"low" lies below the keys of the phone');
  // The list is compared as a whole: exactly one fault on Android, and none on iOS.
  expect(phone.faults.splice(0)).toEqual(os === 'android' ? [fault] : []);
});

test('a list within another one keeps its drags on Android only if it asks for them', async ({
  openPhone,
  os,
}) => {
  const phone = await open({ openPhone }, 'InnerList');
  await phone.see('inner');
  phone.lookAtPage();
  const fault = expect.stringContaining('"inner" is a list that no finger reaches');
  expect(phone.faults.splice(0)).toEqual(os === 'android' ? [fault] : []);
});

test('the size of a content has what stands out of it', async ({ openPhone }) => {
  const phone = await open({ openPhone }, 'TallContent');
  // The box starts at 900 and is 100 high, which makes 1000, though the text ends at 400.
  await phone.see('1000 points high');
});

test('a finger presses what an eye sees in an upside-down list', async ({ openPhone }) => {
  const phone = await open({ openPhone }, 'UpsideDown');
  await phone.press('row 2');
  await phone.see('pressed row 2');
  await phone.press('row 25');
  await phone.see('pressed row 25');
  // Row 0 is at the bottom, so a finger that moves up leads back to lower rows. Two swipes of 406
  // points make 812, about 13 rows of 60, which brings row 12 into view after row 25.
  await phone.swipe({ x: 188, y: 650 }, { x: 188, y: 244 });
  await phone.swipe({ x: 188, y: 650 }, { x: 188, y: 244 });
  await phone.see('row 12');
});

for (const page of ['ShorterList', 'ShorterStrip'])
  test(`${page} comes back into range, unless Android scrolls it sideways`, async ({ openPhone, os }) => {
    const phone = await open({ openPhone }, page);
    await phone.press('row 28');
    await phone.press('shorten');
    // Row 28 starts at 1680 points, but 15 rows end at 900. A list that comes back shows row 14,
    // its last, while the strip on Android stays beyond its end and shows no row.
    if (os === 'android' && page === 'ShorterStrip') await phone.seeNo(/^row/);
    else await phone.see('row 14');
  });

test('a list whose drag the refresh control takes over on Android is never let go', async ({
  openPhone,
  os,
}) => {
  const phone = await open({ openPhone }, 'HeldList');
  // A short drag of 41 points upwards begins and ends within the list, so both systems report it
  // as free.
  await phone.swipe({ x: 188, y: 650 }, { x: 188, y: 609 });
  await phone.see('the list is free');
  // Pulling down by 406 points starts a reload. On Android the refresh control takes the drag, and
  // the list never hears of its end.
  await phone.swipe({ x: 188, y: 244 }, { x: 188, y: 650 });
  await phone.see(`the list is ${os === 'android' ? 'held' : 'free'}`);
  await phone.see('reloaded 1 times');
});

test('a page below the log-in comes back on Android when that is left', async ({ openPhone, os }) => {
  const phone = await open({ openPhone }, 'Insistent', 'none');
  await phone.hostPage('login');
  await phone.leavePage();
  // On Android the return counts as becoming active, and the page asks for the log-in again. On
  // iOS it was active all the time, so nothing follows.
  expect(phone.pages).toEqual(os === 'android' ? [{ kind: 'login' }] : []);
});

test('timers and movements stand still on Android below the log-in', async ({ openPhone, os }) => {
  const phone = await open({ openPhone }, 'Asleep', 'none');
  await phone.hostPage('login');
  await phone.app.rest();
  // Going away and coming back with the log-in still on top must not wake what lies below it.
  phone.goAway();
  phone.comeBack();
  expect(phone.engine.isPaused).toBe(os === 'android');
  await phone.leavePage();
  // On Android the 200 ms don't pass below the log-in, and the return clears the timer, so it
  // stays due. On iOS it runs out meanwhile.
  const timer = os === 'android' ? 'due' : 'over';
  await phone.see(`the timer is ${timer}, movements end while active`);
});
