import { mount } from '@sandbox/testing/mount';
import { Colors, NavigationBar, type NavigationBarProps } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

// The bar asks for the host's dark mode once, when it loads.
vi.hoisted(() => {
  Object.assign(window.kelvraHost!, { modules: { RNDarkMode: {} }, isDarkMode: () => true });
});

test.each<[string, NavigationBarProps['style'], string]>([
  ['the bar of a dark phone', undefined, Colors.White],
  ['a bar that a page places', { marginTop: 4 }, Colors.White],
  ['a bar on a ground of the page', { backgroundColor: 'white' }, '#383533'],
  ['a bar over the picture of a page', [{ backgroundColor: 'transparent' }, null], '#383533'],
])('%s has a title that can be read', (_, style, color) => {
  mount(<NavigationBar title="我的房产" style={style} />);
  const probe = document.createElement('i');
  probe.style.color = color;
  expect(getComputedStyle(page.getByRole('heading').element()).color).toBe(probe.style.color);
});
