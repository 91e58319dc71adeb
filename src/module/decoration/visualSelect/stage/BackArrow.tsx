import { BackPress } from 'dovra-design/core';
import { Image, StyleSheet } from 'react-native';
import * as Images from '../VisualSelectImages';

export const tabTop = 8;

export const BackArrow = ({ onPress }: { onPress(): void }) => (
  <BackPress style={styles.button} onPress={onPress}>
    <Image source={Images.back} style={styles.arrow} />
  </BackPress>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: tabTop,
    left: 10,
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: 20, height: 20 },
});
