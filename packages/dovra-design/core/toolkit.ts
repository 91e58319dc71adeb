/** The toolkit's own parts that screens reach through the kit. */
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
