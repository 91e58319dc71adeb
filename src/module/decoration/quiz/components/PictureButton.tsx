import { Dimens } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { StyleSheet } from 'react-native';
import { staticPicture } from '../../info/staticPicture';

interface PictureButtonProps {
  /** The caption that the picture shows. */
  label: string;
  picture: string;
  isLarge?: boolean;
  disabled?: boolean;
  onPress(): void;
}

export const PictureButton = ({ label, picture, isLarge, disabled, onPress }: PictureButtonProps) => (
  <Press aria-label={label} disabled={disabled} onPress={onPress} pressedStyle={styles.pressed}>
    <Picture
      fallback={null}
      source={{ uri: staticPicture(`${picture}${disabled ? '_disabled' : ''}.png`) }}
      style={isLarge ? styles.large : styles.small}
    />
  </Press>
);

const styles = StyleSheet.create({
  large: { width: Dimens.p480, height: Dimens.p104 },
  small: { width: Dimens.p280, height: Dimens.p104 },
  pressed: { opacity: 0.8 },
});
