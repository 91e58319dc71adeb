import { Dimens } from 'dovra-design';
import { Image, StyleSheet } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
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
  <DebouncedTouchable aria-label={label} disabled={disabled} onPress={onPress}>
    <Image
      source={{ uri: staticPicture(`${picture}${disabled ? '_disabled' : ''}.png`) }}
      style={isLarge ? styles.large : styles.small}
    />
  </DebouncedTouchable>
);

const styles = StyleSheet.create({
  large: { width: Dimens.p480, height: Dimens.p104 },
  small: { width: Dimens.p280, height: Dimens.p104 },
});
