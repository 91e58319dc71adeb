import Implementation from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js';
import Mock from 'react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js';
import Image from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedImage.js';
import ScrollView from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedScrollView.js';
import Text from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedText.js';
import View from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView.js';

/** react-native-web's `Animated` pulls in its lists, which few first pages need. In tests animations finish at once. */
export const Animated = {
  ...(process.env.NODE_ENV === 'test' ? Mock : Implementation),
  Image,
  ScrollView,
  Text,
  View,
};
