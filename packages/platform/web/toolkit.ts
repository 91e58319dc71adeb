/** react-native-web plus what it lacks or only stubs. This file's exports override those of the same name. */
export * from 'react-native-web';
export { Alert } from './Alert';
export { Animated } from './Animated';
export { BackHandler } from './BackHandler';
export { FlatList } from './FlatList';
export { Keyboard } from './Keyboard';
export { Linking } from './Linking';
export { Pressable } from './Pressable';
export { RefreshControl } from './RefreshControl';
export { ScrollView } from './ScrollView';
export { SectionList } from './SectionList';
export { StatusBar } from './StatusBar';
