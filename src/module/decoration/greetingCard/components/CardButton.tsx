/*
 * Turns a picture into a press target with an accessible name, which the picture alone would not
 * give. The done button is a preset of it, shared by the card form and the phone entry, so both
 * keep the same look.
 */
import { PreColors, PreTouchLayout } from 'pre_box';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { ModuleImages } from '../../activity/ModuleImages';
import { CardStyles } from '../CardStyles';

interface CardButtonProps {
  label: string;
  source: ImageSourcePropType;
  imageStyle: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/**
 * The transparent underlay keeps a press from drawing a colour behind the picture.
 */
export const CardButton = ({ label, source, imageStyle, style, onPress }: CardButtonProps) => (
  <PreTouchLayout aria-label={label} underlayColor={PreColors.transparent} onPress={onPress} style={style}>
    <Image source={source} style={imageStyle} />
  </PreTouchLayout>
);

/** Straddles the top edge of the text fields. */
export const DoneButton = ({ onPress }: { onPress(): void }) => (
  <CardButton
    label="完成"
    source={ModuleImages.done_ok}
    imageStyle={CardStyles.img_done_ok}
    style={CardStyles.touch_done}
    onPress={onPress}
  />
);
