import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { files } from '../device/files/nativeFiles.testing';
import { phone } from './nativePdf.testing';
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

test('on Android a wider page counts as enlarged only once it is', async () => {
  const onScaleChanged = vi.fn();
  phone.firstPage = innerWidth * 0.7;
  mount(<PdfView source={{ uri: 'https://example.com/wide.pdf' }} onScaleChanged={onScaleChanged} />);
  await eventually(() => {
    phone.showPage(innerWidth);
    expect(onScaleChanged.mock.lastCall![0]).toBeCloseTo(1);
  });
  phone.showPage(innerWidth * 1.5);
  expect(onScaleChanged.mock.lastCall![0]).toBeCloseTo(1.5);
});
