import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet } from 'react-native';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { type ListScroll, useIsPast } from './listScroll';

export function BackToTop({ scroll, bottom = PreDimens.p340 }: { scroll: ListScroll; bottom?: number }) {
  if (!useIsPast(scroll, PreDimens.fill_width / 2)) return null;
  return (
    <Press aria-label="回到顶部" onPress={() => scroll.scrollTo(0)} style={[styles.button, { bottom }]}>
      <Image source={SubmitDesignImages.toTop} style={styles.icon} />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: PreDimens.p40 },
  icon: { width: PreDimens.p80, height: PreDimens.p80 },
});
