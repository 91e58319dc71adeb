/*
 * Draws the single line at the top of the core card: two texts at the left, an optional link after
 * them, and a link at the far right. Both links hand their address and their visible text to
 * pushAndAction, which the parent supplies.
 */
import { Dimens } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import type { CoreOperationAreaInfo } from '../model/CoreOperationAreaInfo';
import type { PushAndAction } from './PushAndAction';

type CoreHeadProps = CoreOperationAreaInfo['headInfo'] & { pushAndAction: PushAndAction };

export function CoreHead({
  copywritingLeft,
  copywritingMiddle,
  copywritingRight,
  pushAndAction,
}: CoreHeadProps) {
  // The parent spreads a headInfo that may be absent, so each of the three groups can be undefined
  // or null. The empty objects keep the reads below from throwing.
  const { leftFirst, leftSecond } = copywritingLeft ?? {};
  const middle = copywritingMiddle ?? {};
  // Unlike the middle link, the right one is drawn even without a text. Its arrow alone would
  // leave the button nameless, hence the spoken fallback; pushAndAction still gets the text as it
  // came.
  const right = copywritingRight ?? {};
  return (
    <View style={styles.head}>
      <Text style={[styles.text, styles.first]}>{leftFirst}</Text>
      <Text numberOfLines={1} style={[styles.text, styles.second]}>
        {leftSecond}
      </Text>
      {middle.copywriting ? (
        <PreTouchView
          hitSlop={hitSlop}
          onPress={() => pushAndAction(middle.openUrl, middle.copywriting)}
          style={styles.link}
        >
          <View style={styles.divider} />
          {middle.icon ? <Picture fallback={null} source={{ uri: middle.icon }} style={styles.icon} /> : null}
          <Text style={styles.text}>{middle.copywriting}</Text>
        </PreTouchView>
      ) : null}
      <PreTouchView
        hitSlop={hitSlop}
        aria-label={right.copywriting || '更多'}
        onPress={() => pushAndAction(right.openUrl, right.copywriting)}
        style={[styles.link, styles.right]}
      >
        <Text style={styles.text}>{right.copywriting}</Text>
        <Image source={assets.arrow_right} style={styles.arrow} />
      </PreTouchView>
    </View>
  );
}

/**
 * The line is just Dimens.p40 high, so both links also take touches up to 12 units outside their
 * edges.
 */
const hitSlop = 12;

/**
 * When space runs out, second is the text that shrinks and is cut to one line, while the others
 * keep their width. The auto margin of right pushes that link to the end whether or not the middle
 * one is there.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', height: Dimens.p40, marginBottom: Dimens.p28 },
  text: { fontSize: Dimens.p24, color: feedColors.warmGrey },
  first: { fontWeight: 'bold' },
  second: { flexShrink: 1, marginLeft: Dimens.p12 },
  link: { flexDirection: 'row', alignItems: 'center' },
  divider: {
    width: Dimens.PIXEL,
    height: Dimens.p24,
    marginHorizontal: Dimens.p12,
    backgroundColor: feedColors.line,
  },
  icon: { width: Dimens.p28, height: Dimens.p28, marginRight: Dimens.p4 },
  right: { marginLeft: 'auto', paddingLeft: Dimens.p12 },
  arrow: { width: Dimens.p24, height: Dimens.p24 },
});
