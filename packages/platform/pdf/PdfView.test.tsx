import { writePdf } from '@sandbox/service/pdf/writePdf';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { expect, inject, onTestFinished, test, vi } from 'vitest';
import { uploadPicture, uploadProfiles } from '@/services/upload';
import { PdfView } from '.';

// As in older Safaris.
Reflect.deleteProperty(ReadableStream.prototype, Symbol.asyncIterator);

const rows = Array.from({ length: 50 }, (_, index) => [index + 1, '客厅实木复合地板 Oak-12', '¥1,280.00']);
const bytes = writePdf({
  title: '装修合同',
  blocks: [
    '甲方：沈知远。经双方协商一致，就本工程的设计、施工与材料供应订立本合同，工期为90天，合同总价为人民币186,000.00元。',
    { heading: '一、材料清单' },
    { table: [['序号', '名称', '金额'], ...rows], widths: [1, 4, 2] },
  ],
});
const localFile = URL.createObjectURL(new Blob([bytes]));
const canvases = () => [...document.querySelectorAll('canvas')];

test('without the character maps a document has failed, and later it shows', async () => {
  const { fetch } = window;
  let isOnline = false;
  vi.spyOn(window, 'fetch').mockImplementation((input, init) =>
    !isOnline && String(input).includes('bcmap')
      ? Promise.reject(new TypeError('offline'))
      : fetch(input, init),
  );
  onTestFinished(() => void vi.restoreAllMocks());
  await startHost();
  const { fileUrl } = await uploadPicture(localFile, uploadProfiles.demand());
  const [onError, onLoadComplete] = [vi.fn(), vi.fn()];
  const view = (key: string) => (
    <PdfView key={key} source={{ uri: fileUrl }} onError={onError} onLoadComplete={onLoadComplete} />
  );
  const { draw } = mount(view('first'));
  await eventually(() => expect(onError).toHaveBeenCalledOnce());
  expect(onLoadComplete).not.toHaveBeenCalled();
  isOnline = true;
  draw(view('second'));
  await eventually(() => expect(onLoadComplete).toHaveBeenCalledOnce());
});

test('a written document shows its Chinese text, page by page as it is scrolled', async () => {
  await startHost();
  const { fileUrl } = await uploadPicture(localFile, uploadProfiles.demand());
  const onLoadComplete = vi.fn();
  mount(<PdfView source={{ uri: fileUrl }} onLoadComplete={onLoadComplete} />);
  await eventually(() => expect(canvases()[0]?.ariaLabel).toContain('装修合同甲方：沈知远'));
  const [pageCount, filePath] = onLoadComplete.mock.lastCall!;
  expect(pageCount).toBe(3);
  expect(await (await fetch(filePath)).blob()).toMatchObject({ type: 'application/pdf', size: bytes.length });

  const [first, , last] = canvases();
  const title = first.getContext('2d')!.getImageData(0, 0, first.width, first.height * 0.11);
  expect(title.data.some((value) => value < 50)).toBe(true);
  expect(last.ariaLabel).toBe('');
  last.scrollIntoView();
  await eventually(() => expect(last.ariaLabel).toMatch(/^序号.*50.*共3页$/));
});

test.for([
  ['a local address', localFile],
  ['a missing file', `${inject('service')}/media/none.pdf`],
  ['a file of another kind', `${inject('service')}/media/voice-message.wav`],
])('%s is reported as an error', async ([, uri]) => {
  const onError = vi.fn();
  mount(<PdfView source={{ uri }} onError={onError} />);
  await eventually(() => expect(onError).toHaveBeenCalledOnce());
  expect(canvases()).toEqual([]);
});
