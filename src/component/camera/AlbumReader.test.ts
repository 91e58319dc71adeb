/*
 * Runs an `AlbumReader` against a simulated album of 700 pictures and records what it reports.
 * Pages hold 500 pictures, so a full reading reports 500 and then 700.
 */
import { type AlbumPicture, album } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlbumReader } from './AlbumReader';

const photoAddress = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="4" height="4"/>')}`;

let host: TestHost;
/** How many pictures were known after each reading, and the photo that it found. */
let heard: [count: number, photo?: string][];
const reader = () =>
  new AlbumReader((pictures: AlbumPicture[], photo) => heard.push([pictures.length, photo?.filename]));
beforeEach(async () => {
  host = await startHost({ album: 700 });
  heard = [];
});

test('the album comes page by page, and a page that failed comes when asked for again', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const album = reader();
  // Covers a single reading: the next one succeeds without a reset.
  await host.set({ albumFails: true });
  await album.readMore();
  expect(heard).toEqual([]);
  // Two calls at once lead to one report of 500, not to two pages.
  await Promise.all([album.readMore(), album.readMore()]);
  await host.set({ albumFails: true });
  await album.readMore();
  // The first turn brings the page that failed; the other two find nothing more and report
  // nothing.
  for (let turn = 0; turn < 3; turn++) await album.readMore();
  expect(heard).toEqual([
    [500, undefined],
    [700, undefined],
  ]);
});

test('a photo taken during a reading is found by the next one alone, even if that fails at first', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const reading = reader();
  await reading.readMore();
  // The delay keeps the second page under way while `restart` is called; that page is then never
  // reported.
  await host.set({ albumDelay: 20 });
  await album.save(photoAddress);
  const secondPage = reading.readMore();
  reading.restart(true);
  await host.set({ albumFails: true });
  await secondPage;
  expect(heard).toEqual([[500, undefined]]);
  await reading.readMore();
  await reading.readMore();
  // The saved photo makes 701, and only the first report after the restart names it.
  expect(heard.slice(1)).toEqual([
    [500, 'SAVED_1.jpg'],
    [701, undefined],
  ]);
});
