import { StyleSheet, View } from 'react-native';

/** Covers its parent and takes the presses meant for it. Journeys wait until it has gone. */
export const PressShield = () => (
  <View testID="press-shield" style={[StyleSheet.absoluteFill, styles.shield]} />
);

const styles = StyleSheet.create({ shield: { zIndex: 9000, pointerEvents: 'auto' } });
