/*
 * Draws a title bar with a back button on the left and, on request, a text button on the right. It
 * also fills the strip behind the status bar, so a page puts it at the very top without padding of
 * its own. What the buttons do is up to the callbacks.
 */
import { statusBarHeight } from '@kelvra/platform';
import { Colors, Dimens } from 'dovra-design';
import { BackPress, Press } from 'dovra-design/core';
import { PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CommitRequestImages } from '../CommitRequestImages';

interface OpinionTitleBarProps {
  closeCallback(): void;
  /**
   * This flag alone brings up the right button; rightText and rightCallback have no effect without
   * it.
   */
  showRight?: boolean;
  rightText?: string;
  rightCallback?(): void;
}

export const OpinionTitleBar = ({
  closeCallback,
  showRight,
  rightText,
  rightCallback,
}: OpinionTitleBarProps) => (
  <View style={[PreStyles.space_between, styles.bar]}>
    <BackPress onPress={closeCallback} style={styles.button}>
      <Image source={CommitRequestImages.commit_request_back} style={styles.arrow} />
    </BackPress>
    {showRight && (
      <Press onPress={rightCallback} style={styles.button}>
        <Text style={styles.right}>{rightText}</Text>
      </Press>
    )}
  </View>
);

/**
 * Read once when the module loads, because the style sheet below is built then too.
 */
const inset = statusBarHeight();

/**
 * The inset counts in both height and padding: with an inset of 20 the content starts at 20 and
 * still has the full p88.
 */
const styles = StyleSheet.create({
  bar: { height: inset + Dimens.p88, paddingTop: inset, backgroundColor: Colors.LightGrey },
  button: { justifyContent: 'center', paddingHorizontal: Dimens.p24 },
  arrow: { width: Dimens.p48, height: Dimens.p48 },
  right: { fontSize: Dimens.p30, fontWeight: 'bold', color: Colors.Orange },
});
