/** `react-native` in the browser build: it gets the page ready before the toolkit loads. */
import './lazyStyles';
import './phoneFonts';
import './phoneLook';

export * from './toolkit';
