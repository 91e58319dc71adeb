import { StyleSheet, View } from 'react-native';

/**
 * React Native hands the touches of a disabled area to the views around it, and Android those between its children to
 * what lies below. This one takes them, and does nothing.
 */
export const inertArea = {
  props: {
    disabled: undefined,
    'aria-disabled': true,
    onPress: undefined,
    onPressIn: undefined,
    onPressOut: undefined,
    onLongPress: undefined,
  },
  floor: <View collapsable={false} style={StyleSheet.absoluteFill} />,
};
