import { startHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { GalleryService } from '../service/GalleryService';
import { BrightnessRow } from './controls';

test('the brightness is sent on every release, and stays within 1 and 100', async () => {
  await startHost({ bundle: 'screen' });
  const send = vi.spyOn(GalleryService, 'send').mockReturnValue();
  onTestFinished(() => send.mockRestore());
  await openScreen(() => <BrightnessRow macId="a" brightness={40} brightState={false} />);
  const thumb = page.getByRole('slider');
  await expect.element(thumb).toBeVisible();
  for (const [across, light] of [
    [0, 40],
    [1000, 100],
    [-1000, 1],
  ]) {
    await drag(thumb.element(), across, 0);
    expect(send).toHaveBeenLastCalledWith('a', 'setBrightness', { light: { open: 0, light } });
    await eventually(() => expect(thumb.element().ariaValueNow).toBe(String(light)));
  }
});
