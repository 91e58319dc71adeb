import { StatusBar as ToolkitStatusBar } from 'react-native-web';

/** The host draws the status bar; the bundle has to know how much of its own top lies under it. */
export const StatusBar = Object.defineProperty(ToolkitStatusBar, 'currentHeight', {
  configurable: true,
  get: () => window.kelvraHost?.statusBarHeight ?? 0,
});
