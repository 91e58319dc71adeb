/*
 * Mounts one page in a browser and redraws it through three states, counting the buttons named 返回
 * after each. The steps build on one another, as `onBack` keeps its calls from one click to the
 * next.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { NavigationBar, PageContainer } from 'dovra-design';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { WayBack } from './WayBack';

const arrows = () => page.getByRole('button', { name: '返回' }).elements() as HTMLElement[];

test('a page that failed has one back arrow: its own, or the one it gets', async () => {
  const onBack = vi.fn();
  const view = (status: 'network_error' | 'success', hasBar = false) => (
    <WayBack onBack={onBack}>
      {hasBar ? <NavigationBar /> : null}
      <PageContainer indicator={{ status }}>
        <Text>正文</Text>
      </PageContainer>
    </WayBack>
  );
  const { draw } = mount(view('network_error'));
  await eventually(() => expect(arrows()).toHaveLength(1));
  arrows()[0].click();
  expect(onBack).toHaveBeenCalledOnce();
  draw(view('network_error', true));
  await eventually(() => expect(arrows()).toHaveLength(1));
  arrows()[0].click();
  // Still the one call from the first click: the arrow found now is the bar's own, and the bar was
  // given no `onBack`.
  expect(onBack).toHaveBeenCalledOnce();
  draw(view('success'));
  await eventually(() => expect(arrows()).toHaveLength(0));
});
