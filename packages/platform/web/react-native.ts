/**
 * `react-native` in the browser build: the web toolkit, with what it leaves out or leaves silent.
 * An export of this file wins over the toolkit's own of the same name.
 */
export * from 'react-native-web';
export { BackHandler } from './BackHandler';
