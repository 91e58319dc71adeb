import { host, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { recoverPages } from '@/component/page';
import AlbumDetailsPage from './AlbumDetailsPage';

test('an album shows its works without its number of visits, which comes with the next tap', async () => {
  await startHost({ bundle: 'screen' });
  await host.answers({ path: '/artGallery/queryBrowseCount', status: 500 });
  await openScreen(AlbumDetailsPage, { params: { item: { groupId: 7201 } } });
  await shows('全部作品(14)');
  await eventually(() => {
    recoverPages();
    expect(document.body.textContent).toContain('100000+全部作品');
  });
});
