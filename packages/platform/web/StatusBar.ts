import { StatusBar as ToolkitStatusBar } from 'react-native-web';

/** The host renders the status bar; the bundle needs to know how much of it is covered. */
export const StatusBar = Object.defineProperty(ToolkitStatusBar, 'currentHeight', {
  configurable: true,
  get: () => window.kelvraHost?.statusBarHeight ?? 0,
});
