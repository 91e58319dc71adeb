import { Logger, PreColors, PreDimens, PreStyles } from 'pre_box';
import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchLayout } from '../basic/TouchLayout';
import { bundleTraits } from '../bundleTraits';
import { ResImages } from '../res';

interface RadioButtonProps {
  /** Pictures are the only kind of toggle. */
  type?: string;
  /** The ticked picture. */
  radioImg?: ImageSourcePropType;
  /** The picture without a tick, whatever its name says. */
  radioSelectedImg?: ImageSourcePropType;
  defaultStatus?: boolean;
  onRadioClick?: (isChecked: boolean) => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Its label, which takes the press too. */
  children?: ReactNode;
}

/** A tick that a press turns on and off. */
export function RadioButton(props: RadioButtonProps) {
  const {
    radioImg = ResImages.icon_pay_select,
    radioSelectedImg = ResImages.icon_pay_selected,
    onRadioClick = (isChecked) => Logger.log('CheckBox:', isChecked),
  } = props;
  const [isChecked, setIsChecked] = useState(props.defaultStatus === true);

  // The props object is new whenever the parent re-renders, and the same after a press.
  const [lastProps, setLastProps] = useState(props);
  if (lastProps !== props) {
    setLastProps(props);
    if (bundleTraits().radioFollowsOwner) setIsChecked(props.defaultStatus === true);
  }

  const toggle = () => {
    setIsChecked(!isChecked);
    onRadioClick(!isChecked);
  };
  return (
    <TouchLayout
      role="checkbox"
      aria-checked={isChecked}
      underlayColor={PreColors.transparent}
      onPress={toggle}
      style={props.style}
    >
      <View style={PreStyles.rowCenter}>
        <Image
          source={isChecked ? radioImg : radioSelectedImg}
          resizeMode="contain"
          style={[styles.picture, props.imageStyle]}
        />
        {props.children}
      </View>
    </TouchLayout>
  );
}
RadioButton.Type = { RADIO_IMG: 'radio_img' };

const styles = StyleSheet.create({ picture: { width: PreDimens.p36, height: PreDimens.p36 } });
