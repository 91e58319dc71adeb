import { startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { FirstUseGuide } from './FirstUseGuide';

test('the guide of three steps steers its screen, and counts as seen only after the last', async () => {
  await startHost();
  const showSpace = vi.fn();
  mount(<FirstUseGuide guideType={FirstUseGuide.guide_solution_detail} showSpace={showSpace} />);
  for (const text of ['软硬装商品清单', '个性化选配', '我的方案']) {
    await shows(text);
    expect(await CacheStorage.get('guideSolutionDetail')).toBeNull();
    (page.getByRole('button', { name: '我知道了' }).element() as HTMLElement).click();
  }
  await hides('我的方案');
  expect(showSpace.mock.calls).toEqual([[true], [false]]);
  expect(await CacheStorage.get('guideSolutionDetail')).toBe(true);
});
