/** `react-native` in the browser build: it prepares the page before react-native-web loads. */
import './elementLayouts';
import './imageLoads';
import './lazyStyles';
import './phoneFonts';
import './phoneLook';

export * from './toolkit';
