import { host, startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../store';
import ArtWorkSearchModal from './ArtWorkSearchModal';
import './artworkSearchModel';

test('a search that fails fills the page below its field, and lays no arrow over it', async () => {
  await startHost({ bundle: 'mall' });
  await host.answers({ path: '*', status: 500, text: '', times: 9 });
  await openScreen(ArtWorkSearchModal, { store });
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  void store.dispatch.artworkSearchModel.onSearchChange('山');
  await shows('网络不好');
  // An arrow would come some renders and a pause later.
  for (let round = 0; round < 4; round += 1) {
    await new Promise(requestAnimationFrame);
    wait(1000);
  }
  expect(page.getByRole('button', { name: '返回' }).elements()).toHaveLength(0);
  expect(page.getByTestId('page-state').element().clientHeight).toBeGreaterThan(window.innerHeight / 2);
});
