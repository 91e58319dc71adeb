import { useLayoutEffect } from 'react';
import type { StatusBarProps } from 'react-native';
import { StatusBar as ToolkitStatusBar } from 'react-native-web';

type BarStyle = StatusBarProps['barStyle'];

const mounted = new Map<object, BarStyle>();

const show = () => window.kelvraHost?.setBarStyle?.([...mounted.values()].at(-1) ?? 'default');

/** The host renders the status bar. Of several that are mounted, the newest decides how it looks. */
function Bar({ barStyle }: StatusBarProps) {
  useLayoutEffect(() => {
    if (!barStyle) return;
    const entry = {};
    mounted.set(entry, barStyle);
    show();
    return () => {
      mounted.delete(entry);
      show();
    };
  }, [barStyle]);
  return null;
}

/** The bundle needs to know how much of it is covered. */
export const StatusBar = Object.defineProperty(Object.assign(Bar, ToolkitStatusBar), 'currentHeight', {
  configurable: true,
  get: () => window.kelvraHost?.statusBarHeight ?? 0,
});
