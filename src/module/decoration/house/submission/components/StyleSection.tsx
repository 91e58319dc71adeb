import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import * as HouseImages from '../../HouseImages';
import { type SelectableStyle, StyleChoices } from '../../pickers';

interface StyleSectionProps {
  styleList: SelectableStyle[];
  onChange: (styleList: SelectableStyle[]) => void;
}

export const StyleSection = (props: StyleSectionProps) => (
  <View style={styles.section}>
    <View style={PreStyles.rowCenter}>
      <Image source={HouseImages.icon_style} style={styles.icon} />
      <Text style={styles.heading}>风格偏好</Text>
      <Text style={styles.note}>可多选</Text>
    </View>
    <View style={styles.tiles}>
      <StyleChoices
        {...props}
        size={PreDimens.p148}
        frame={(isSelect) => [styles.frame, isSelect && styles.chosen]}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { padding: PreDimens.p30 },
  heading: { fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  icon: { width: PreDimens.p40, height: PreDimens.p40, marginRight: PreDimens.p16 },
  note: { marginLeft: PreDimens.p12, fontSize: PreDimens.p24, color: PreColors.warmGrey },
  // Four tiles with their frames fill the width between the margins.
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: PreDimens.p16,
    marginTop: PreDimens.p24,
  },
  frame: {
    padding: PreDimens.p2,
    borderWidth: PreDimens.p4,
    borderColor: 'transparent',
    borderRadius: PreDimens.p18,
  },
  chosen: { borderColor: PreColors.Orange.orange_4 },
});
