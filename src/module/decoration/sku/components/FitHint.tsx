import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorateImages } from '../../res/DecorateImages';
import type { Misfit } from '../skuFit';

/** Points at the mark of the row above it. */
export function FitHint({ isOtherStyle, isTooLarge }: Misfit) {
  if (!isOtherStyle && !isTooLarge) return null;
  return (
    <View style={styles.hint}>
      <Image source={DecorateImages.icon_triangle} style={styles.pointer} />
      <View style={styles.box}>
        <Image source={DecorateImages.ic_notice} style={styles.icon} />
        <View>
          {isOtherStyle ? <Text style={styles.text}>家具风格与全屋设计风格不符</Text> : null}
          {isTooLarge ? <Text style={styles.text}>家具大于设计师推荐尺寸，可能会放置不下</Text> : null}
        </View>
      </View>
    </View>
  );
}

const { p4, p8, p12, p14, p16, p20, p24, p28, p36 } = PreDimens;

const styles = StyleSheet.create({
  hint: { marginHorizontal: p20, marginBottom: p12 },
  pointer: { width: p28, height: p14, marginLeft: p16 },
  box: { flexDirection: 'row', padding: p16, borderRadius: p8, backgroundColor: PreColors.Orange.orange_12 },
  icon: { width: p28, height: p28, marginTop: p4, marginRight: p12 },
  text: { fontSize: p24, lineHeight: p36, color: PreColors.Orange.orange_4 },
});
