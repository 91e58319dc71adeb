/*
 * Mounts the navigation bar on a host that reports dark mode and checks, for each set of props,
 * the calls that reach the host's `setBarStyle` and the computed colour of the title.
 */
import { mount } from '@sandbox/testing/mount';
import { Colors, NavigationBar, type NavigationBarProps } from 'dovra-design';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

// The bar asks for the host's dark mode once, when it loads.
vi.hoisted(() => {
  // Hoisting runs this before the imports, which would otherwise load the bar first.
  Object.assign(window.kelvraHost!, { modules: { RNDarkMode: {} }, isDarkMode: () => true });
});

test.each<[string, NavigationBarProps, string]>([
  ['a plain bar', {}, Colors.White],
  ['a bar that a page places', { style: { marginTop: 4 } }, Colors.White],
  ['a bar on a ground of the page', { style: { backgroundColor: 'white' } }, '#383533'],
  ['a bar over a picture of the page', { style: [{ backgroundColor: 'transparent' }, null] }, '#383533'],
  ['a bar with a dark icon of the page', { rightView: <Text>分享</Text> }, '#383533'],
])('on a dark phone, %s has a title and clock signs that can be read', (_, props, color) => {
  const setBarStyle = vi.fn();
  window.kelvraHost!.setBarStyle = setBarStyle;
  mount(<NavigationBar title="我的房产" {...props} />);
  expect(setBarStyle.mock.calls).toEqual(color === Colors.White ? [['light-content']] : []);
  // The browser rewrites colours, `#383533` as `rgb(56, 53, 51)`, so the expected one passes
  // through a style before they are compared.
  const probe = document.createElement('i');
  probe.style.color = color;
  expect(getComputedStyle(page.getByRole('heading').element()).color).toBe(probe.style.color);
});
