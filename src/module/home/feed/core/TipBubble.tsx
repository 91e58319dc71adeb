/*
 * Draws a dark bubble with a closing cross and a small arrow beneath it, laid over its parent. It
 * keeps no state, so CoreBody decides whether it is there.
 */
import { Dimens, Icon } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { assets } from '../../assets';

interface TipBubbleProps {
  text: string;
  /**
   * Has to make the parent stop rendering the bubble, as nothing here hides it.
   */
  onClose(): void;
}

/** Points at the main button from above its right end. */
export function TipBubble({ text, onClose }: TipBubbleProps) {
  return (
    <View style={styles.place}>
      <View style={styles.bubble}>
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
        <PreTouchView hitSlop={12} aria-label="关闭提示" onPress={onClose} style={styles.close}>
          <Icon name="tinyclose" size={10} color="white" />
        </PreTouchView>
      </View>
      <Image source={assets.tip_arrow} style={styles.arrow} />
    </View>
  );
}

/**
 * The place is measured from the bottom right of the parent, so a second line of text makes the
 * bubble grow upwards and the arrow stays put. The cross is 15 units wide, and its hitSlop of 12
 * on each side makes that 39 for a finger.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: Dimens.p80, bottom: Dimens.p110, alignItems: 'flex-end' },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Dimens.p16,
    padding: Dimens.p16,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: { width: Dimens.p220, fontSize: Dimens.p22, lineHeight: Dimens.p32, color: 'white' },
  close: { width: 15, height: 15, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 12, height: 6, marginRight: Dimens.p48 },
});
