import { host, startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../store';
import './artwork';
import ArtworkList from './ArtworkList';
import './artwork';

test('the back key closes the open filters before it leaves the list', async () => {
  await startHost({ bundle: 'mall' });
  const routes = await openScreen(ArtworkList, { store, isAbove: true });
  await page.getByRole('button', { name: '筛选', exact: true }).click();
  await shows('风格类别');
  host.back();
  await hides('风格类别');
  expect(routes()).toHaveLength(2);
});

test('a chosen filter looks chosen also once the service’s own list of them has come', async () => {
  await startHost({ bundle: 'mall' });
  await openScreen(ArtworkList, { store });
  await page.getByRole('button', { name: '筛选', exact: true }).click();
  const tag = page.getByRole('checkbox').last();
  await tag.click();
  await expect.element(tag).toBeChecked();
  await store.dispatch.artwork.loadArtFilterTypes();
  await expect.element(tag).toBeChecked();
  store.dispatch.artwork.clearFilter();
});
