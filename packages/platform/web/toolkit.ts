/**
 * The web toolkit, with what it leaves out or leaves silent. An export of this file wins over the toolkit's own
 * of the same name.
 */
export * from 'react-native-web';
export { Alert } from './Alert';
export { Animated } from './Animated';
export { BackHandler } from './BackHandler';
export { Keyboard } from './Keyboard';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { Linking } from './Linking';
export { FlatList, SectionList } from './lists';
export { Modal } from './Modal';
export { RefreshControl } from './RefreshControl';
export { ScrollView } from './ScrollView';
export { StatusBar } from './StatusBar';
