import { StatusBar } from 'react-native-web';

// The host draws the status bar; the bundle has to know how much of its own top lies under it.
Object.defineProperty(StatusBar, 'currentHeight', {
  configurable: true,
  get: () => window.kelvraHost?.statusBarHeight ?? 0,
});

export { StatusBar };
