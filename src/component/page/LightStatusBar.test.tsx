import { uncheckedRoute } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { LightStatusBar } from './LightStatusBar';

test('the status bar is light while a dark page is on top, and never over a page above it', async () => {
  await startHost();
  const setBarStyle = vi.fn();
  window.kelvraHost!.setBarStyle = setBarStyle;
  const shows = (style: string) => eventually(() => expect(setBarStyle).toHaveBeenLastCalledWith(style));
  await openScreen(LightStatusBar);
  await shows('light-content');
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Other'));
  await shows('default');
  NavigatorStack.currentNavigator()?.goBack();
  await shows('light-content');
});
