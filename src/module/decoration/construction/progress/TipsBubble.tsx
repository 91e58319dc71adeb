/*
 * Lays a pressable surface over its container and places a bubble with a fixed text on it. The
 * bubble has no open state: a tap only calls `onClose`, and the parent has to stop rendering it.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Animated, Image, StyleSheet, Text } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { usePopIn } from './usePopIn';

/** Explains the nodes. A tap anywhere on the page closes it. */
export function TipsBubble({ top, onClose }: { top: number; onClose(): void }) {
  // The animation starts on mount, so the bubble pops in again only after it was unmounted.
  const popIn = usePopIn();
  return (
    <Press aria-label="关闭说明" onPress={onClose} style={StyleSheet.absoluteFill}>
      <Animated.View style={[styles.bubble, { top }, popIn]}>
        <Image source={AfterSalesImages.tips_mask} resizeMode="stretch" style={styles.mask} />
        <Text numberOfLines={5} style={styles.text}>
          在施工的每一个里程碑节点，我们的Kel师傅会进行监督和验收，您可以分别对水电、瓦木和硬装完工阶段进行评价。
        </Text>
      </Animated.View>
    </Press>
  );
}

/**
 * `mask` is absolute and rendered before the text, so it fills the bubble as its background.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: PreDimens.p10,
    width: PreDimens.p560,
    height: PreDimens.p200,
    justifyContent: 'center',
  },
  mask: { position: 'absolute', width: '100%', height: '100%' },
  text: {
    marginTop: PreDimens.p16,
    paddingHorizontal: PreDimens.p30,
    lineHeight: PreDimens.p40,
    fontSize: PreDimens.p24,
    color: PreColors.white,
  },
});
