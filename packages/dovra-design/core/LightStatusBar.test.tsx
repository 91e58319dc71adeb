import { uncheckedRoute } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { Modal } from 'dovra-design';
import { NavigatorStack } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { LightStatusBar } from './LightStatusBar';

const PageWithDialog = () => <Modal.Alert visible type="view" contain="同意签订" />;

test.for([
  ['dark page', LightStatusBar],
  ['page with a dialog', PageWithDialog],
] as const)(
  'the status bar is light while a %s is on top, and never over a page or another root above it',
  async ([, Screen]) => {
    await startHost();
    const setBarStyle = vi.fn();
    window.kelvraHost!.setBarStyle = setBarStyle;
    const shows = (style: string) => eventually(() => expect(setBarStyle).toHaveBeenLastCalledWith(style));
    await openScreen(Screen);
    await shows('light-content');
    NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Other'));
    await shows('default');
    NavigatorStack.currentNavigator()?.goBack();
    await shows('light-content');
    await openScreen(() => null);
    await shows('default');
  },
);
