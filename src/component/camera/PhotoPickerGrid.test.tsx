/*
 * Takes the request's picture grid on an iOS test host through one pass of adding and deleting.
 */
import { startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PhotoPickerGrid } from './PhotoPickerGrid';

const stored = ['a', 'b', 'c', 'd'].map((name) => `${location.origin}/${name}.jpg`);
const tile = (name: string) => page.getByRole('button', { name, exact: true }).query();

test('it starts with the stored pictures, fills up to its maximum, and deletes one', async () => {
  await startHost({ os: 'ios', album: 1 });
  const onChange = vi.fn();
  mount(
    <PhotoPickerGrid
      navigation={{ navigate: vi.fn() }}
      maximum={5}
      type={1}
      maintainUrls={stored}
      onImageSelectCallBack={onChange}
    />,
  );
  expect(onChange).not.toHaveBeenCalled();
  // The guard swallows the second press, so the permission is asked once and one picker opens.
  press('添加图片');
  press('添加图片');
  expect(told('checkAuthorized')).toHaveLength(1);
  const picked = expect.objectContaining({ uploadUri: expect.stringMatching(/^blob:/) });
  // Four stored pictures and one picked make the maximum of 5, which hides the tile.
  await eventually(() => expect(tile('添加图片')).toBe(null));
  expect(onChange).toHaveBeenLastCalledWith([...stored, picked]);
  // Labels count from 1, so this removes `stored[1]`.
  press('删除图片2');
  expect(onChange).toHaveBeenLastCalledWith([stored[0], stored[2], stored[3], picked]);
  expect(tile('添加图片')).not.toBe(null);
});
