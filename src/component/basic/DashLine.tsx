import { PreColors, PreStyles } from 'pre_box';
import { StyleSheet, View } from 'react-native';

/** A dashed line across its parent; `len` dashes share the width. */
export const DashLine = ({ len = 0 }: { len?: number }) => (
  <View style={PreStyles.row}>
    {[...Array(len).keys()].map((dash) => (
      <View key={dash} style={styles.dash} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  dash: { ...PreStyles.dashItem, backgroundColor: PreColors.Grey.grey_11 },
});
