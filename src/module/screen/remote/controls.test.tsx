/*
 * Runs the brightness row and the schedule page in a browser and checks the commands they give
 * out. Both tests replace GalleryService.send with a spy, which records the arguments and lets no
 * request leave.
 */
import { startHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { GalleryService } from '../service/GalleryService';
import { BrightnessRow } from './controls';
import SwitchSettingsPage from './SwitchSettingsPage';

function spyOnSend() {
  const send = vi.spyOn(GalleryService, 'send').mockReturnValue();
  // The service is one shared object, so the real method has to be back before another test uses
  // it.
  onTestFinished(() => send.mockRestore());
  return send;
}

test('the brightness is sent on every release, and stays within 1 and 100', async () => {
  await startHost({ bundle: 'screen' });
  const send = spyOnSend();
  await openScreen(() => <BrightnessRow macId="a" brightness={40} brightState={false} />);
  const thumb = page.getByRole('slider');
  await expect.element(thumb).toBeVisible();
  // Pairs of a horizontal drag and the level it must end at. Their order matters, as each drag
  // starts where the last one stopped: 0 keeps 40 and still sends it, 1000 is held at 100, and
  // -1000 then falls to 1.
  for (const [across, light] of [
    [0, 40],
    [1000, 100],
    [-1000, 1],
  ]) {
    await drag(thumb.element(), across, 0);
    expect(send).toHaveBeenLastCalledWith('a', 'setBrightness', { light: { open: 0, light } });
    // The next drag must not begin before the thumb shows the new level.
    await eventually(() => expect(thumb.element().ariaValueNow).toBe(String(light)));
  }
});

test('a schedule reaches the screen as it was changed', async () => {
  await startHost({ bundle: 'screen' });
  const send = spyOnSend();
  const schedule = { type: 2, startHour: 7, startMin: 30, endHour: 22, endMin: 0, isOpen: 1 };
  await openScreen(SwitchSettingsPage, { params: { macId: 'a', index: 0, time: [schedule] } });
  const done = page.getByRole('button', { name: '完成' });
  const weekend = page.getByText('周末');
  const textSize = () => getComputedStyle(weekend.element()).fontSize;
  await page.getByText('时间模式').click();
  await expect.element(weekend).toBeVisible();
  // A chosen label has another font size, so a change from this one shows that the wheel has
  // reached '周末'.
  const unchosen = textSize();
  await weekend.click();
  await eventually(() => expect(textSize()).not.toBe(unchosen));
  // The header and the open picker both have a button of this name. The last is the picker's.
  await done.last().click();
  // The next click needs a single match, so the picker has to be gone first.
  await eventually(() => expect(done.elements()).toHaveLength(1));
  await done.click();
  await eventually(() =>
    expect(send).toHaveBeenCalledWith('a', 'setPowerList', { time: [{ ...schedule, type: 1 }] }),
  );
});
