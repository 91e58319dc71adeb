/** React Native components that the kit re-exports. */
export {
  Animated,
  AppRegistry,
  LayoutAnimation,
  Linking,
  PanResponder,
  PixelRatio,
  StyleSheet,
  Text,
} from 'react-native';
