/*
 * Draws the title bar of a sheet: a centred heading and, when a close handler is given, a button
 * at the right edge. The button is positioned absolutely, so the title stays centred in the full
 * width whether or not it is there.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { looks } from './demandLooks';

export function SheetHeading({ title, onClose }: { title?: string; onClose?(): void }) {
  return (
    <View style={[looks.centered, styles.bar]}>
      <Text role="heading" style={looks.heading}>
        {title}
      </Text>
      {onClose && (
        <Press aria-label="关闭" onPress={onClose} style={styles.close}>
          <Image source={SubmitDesignImages.close} style={styles.icon} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: PreDimens.p102 },
  close: { position: 'absolute', right: 0, padding: PreDimens.p32 },
  icon: { width: PreDimens.p36, height: PreDimens.p36 },
});
