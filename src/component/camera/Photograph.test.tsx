import { album } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { mount, press } from '@sandbox/testing/mount';
import type { Navigation } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import Photograph, { type PhotographParams } from './Photograph';

test('the second photo is used; both are in the album', async () => {
  await startHost({ album: 0 });
  const [takenPhoto, goBack] = [vi.fn(), vi.fn()];
  const navigation = { state: { params: { takenPhoto } }, goBack, addListener: () => ({ remove() {} }) };
  mount(<Photograph navigation={navigation as unknown as Navigation<PhotographParams>} />);
  const shoot = async () => {
    press('拍照');
    await vi.waitFor(() => expect(page.getByText('重拍').elements()).toHaveLength(1), 5000);
  };

  await vi.waitFor(() => expect(document.querySelector('video')?.videoWidth).toBeGreaterThan(0), 5000);
  await shoot();
  press('重拍');
  await shoot();
  press('使用照片');
  expect(takenPhoto).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/^blob:/));
  expect(goBack).toHaveBeenCalledOnce();
  expect((await album.read({ first: 9 })).items).toHaveLength(2);
});
