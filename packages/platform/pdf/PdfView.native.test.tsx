import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { files } from '../device/files/nativeFiles.testing';
import { PdfView } from './PdfView.native';

test('a document that was saved damaged fails once, and is there when it is asked for again', async () => {
  const [onLoadComplete, onError] = [vi.fn(), vi.fn()];
  const open = () =>
    mount(
      <PdfView source={{ uri: 'https://example.com/a.pdf', cache: true }} {...{ onLoadComplete, onError }} />,
    );
  open();
  const [path] = files.keys();
  files.set(path!, '<html>');
  open();
  await eventually(() => expect(onError).toHaveBeenCalledOnce());
  open();
  expect(onLoadComplete.mock.calls).toEqual([
    [1, path],
    [1, path],
  ]);
});
