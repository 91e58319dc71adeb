/*
 * Draws one settings row as a touch area with a left part and a right part pushed to opposite
 * ends. The left part is an optional icon before a text. The right part is either a badge or an
 * optional icon before a plain text, and both forms take their words from the same prop. The
 * component holds no state, so the row changes only with its props.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchLayout } from '../basic/TouchLayout';

interface MenuListViewProps {
  onPress?: () => void;
  /**
   * An icon needs both its flag and its picture; with either one missing, only the text is drawn.
   */
  isShowLeftIcon?: boolean;
  leftIcon?: ImageSourcePropType;
  leftText?: string;
  /** The right text stands on a coloured badge, without an icon. */
  isShowRightView?: boolean;
  /**
   * Read only while the badge is off, since the badge branch draws no icon.
   */
  isShowRightIcon?: boolean;
  rightIcon?: ImageSourcePropType;
  rightText?: string;
  /**
   * Merged after the shared touch style, so its values win over the defaults.
   */
  style?: StyleProp<ViewStyle>;
}

/** One row of a menu of settings. */
export const MenuListView = ({ onPress, style, ...props }: MenuListViewProps) => (
  <TouchLayout onPress={onPress} style={[PreStyles.listTouch, style]}>
    <View style={styles.row}>
      <View style={PreStyles.rowCenter}>
        {props.isShowLeftIcon && props.leftIcon ? (
          <Image source={props.leftIcon} resizeMode="contain" style={[styles.icon, styles.leftIcon]} />
        ) : null}
        <Text style={styles.text}>{props.leftText}</Text>
      </View>
      {props.isShowRightView ? (
        <Text style={styles.badge}>{props.rightText}</Text>
      ) : (
        <View style={PreStyles.rowCenter}>
          {props.isShowRightIcon && props.rightIcon ? (
            <Image source={props.rightIcon} resizeMode="contain" style={styles.icon} />
          ) : null}
          <Text style={styles.text}>{props.rightText}</Text>
        </View>
      )}
    </View>
  </TouchLayout>
);

const styles = StyleSheet.create({
  row: { ...PreStyles.space_between, alignItems: 'center', height: PreDimens.p106 },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
  leftIcon: { marginRight: PreDimens.p10 },
  text: { ...PreStyles.tvH2, color: PreColors.tvBlack },
  badge: {
    ...PreStyles.tvH4,
    paddingHorizontal: PreDimens.p22,
    paddingVertical: PreDimens.p8,
    borderRadius: PreDimens.p4,
    overflow: 'hidden',
    color: PreColors.white,
    backgroundColor: PreColors.light_orange,
  },
});
