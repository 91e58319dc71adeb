/*
 * Renders what stands at the right end of a title bar: a pressable text, one or two pictures, a
 * button, or a spacer if nothing is to be shown. The caller's props choose the kind and its
 * content, while `look` carries what the bar itself fixes, such as the base text style and the
 * margin. Presses go straight to the caller's handlers; no state is kept here.
 */
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Press } from '../core/Press';
import { Dimens } from '../resources/Dimens';
import { BarPicture } from './BarPicture';

export interface BarRightProps {
  isRightShow?: boolean;
  /** "text", "image" or "button". */
  rightShowType?: string;
  rightText?: string;
  rightTextStyle?: StyleProp<TextStyle>;
  /**
   * Receives `rightText` only from the "text" kind; a press on the picture or the button calls it
   * without arguments.
   */
  onRightClick?: (rightText?: string) => void;
  rightImage?: ImageSourcePropType;
  rightImageLabel?: string;
  rightImageStyle?: StyleProp<ImageStyle>;
  /**
   * Counts only while the picture stands alone; beside a secondary picture it stays pressable.
   */
  rightImageDisabled?: boolean;
  isSecondaryRightShow?: boolean;
  rightSecondaryImage?: ImageSourcePropType;
  rightSecondaryImageStyle?: StyleProp<ImageStyle>;
  onSecondaryRightClick?: () => void;
  rightButtonStyle?: StyleProp<ViewStyle>;
  rightButtonTextStyle?: StyleProp<TextStyle>;
  /**
   * Affects the "button" kind only; the text is governed by `look.textDisabled`.
   */
  rightDisabled?: boolean;
}

/** What differs between the title bars. */
interface BarRightLook {
  textStyle: TextStyle;
  /** Style of the spacer rendered when there is nothing to show. */
  space?: ViewStyle;
  /** Distance of pictures and the button from the edge. */
  margin?: number;
  textDisabled?: boolean;
  /** Milliseconds after a press on the text in which further presses are ignored. */
  textGuard?: number;
}

const aboveAndBelow = { top: 8, bottom: 8 };
/**
 * Two pictures stand one margin apart, p12 by default, so each reaches only p6 towards the other;
 * a wider reach would make their press areas overlap.
 */
const besideAnother = { top: 12, bottom: 12, left: Dimens.p6, right: Dimens.p6 };

/** The right end of a title bar. */
export function BarRight({ look, ...props }: BarRightProps & { look: BarRightLook }) {
  const { rightText, onRightClick } = props;
  const margin = { marginRight: look.margin ?? Dimens.p12 };
  // Drops whatever the press passes on, so that an event cannot arrive at the handler in place of
  // the text.
  const press = () => onRightClick?.();
  // Stays undefined if the right side is switched off. That, like an unknown kind, matches no
  // branch below and ends at the spacer.
  const kind = props.isRightShow ? props.rightShowType : undefined;

  if (kind === 'text') {
    return (
      <Press
        onPress={() => onRightClick?.(rightText)}
        hitSlop={aboveAndBelow}
        guard={look.textGuard}
        disabled={look.textDisabled}
        pressedStyle={styles.pressed}
        style={styles.text}
      >
        <Text style={[look.textStyle, props.rightTextStyle]}>{rightText}</Text>
      </Press>
    );
  }
  if (kind === 'image') {
    const isPair = props.isSecondaryRightShow;
    // For a single picture the undefined `hitSlop` lets `BarPicture` fall back to its own default.
    const picture = (
      <BarPicture
        hitSlop={isPair ? besideAnother : undefined}
        label={props.rightImageLabel}
        source={props.rightImage}
        style={props.rightImageStyle}
        disabled={props.rightImageDisabled && !isPair}
        onPress={press}
        areaStyle={margin}
      />
    );
    if (!isPair) return picture;
    // The secondary picture comes first in the row and so stands to the left of the main one.
    return (
      <View style={styles.pair}>
        <BarPicture
          hitSlop={besideAnother}
          source={props.rightSecondaryImage}
          style={props.rightSecondaryImageStyle}
          onPress={props.onSecondaryRightClick}
          areaStyle={margin}
        />
        {picture}
      </View>
    );
  }
  if (kind === 'button') {
    return (
      <Press
        hitSlop={aboveAndBelow}
        onPress={press}
        disabled={props.rightDisabled}
        pressedStyle={styles.pressed}
        style={[margin, props.rightButtonStyle]}
      >
        <Text style={props.rightButtonTextStyle}>{rightText}</Text>
      </Press>
    );
  }
  // The spacer keeps an element on this side even when there is nothing to show.
  return <View style={look.space} />;
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: Dimens.p30, paddingVertical: Dimens.p16 },
  pair: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
});
