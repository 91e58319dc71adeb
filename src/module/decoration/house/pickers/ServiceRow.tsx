import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text } from 'react-native';

interface ServiceRowProps {
  /** What the owner may miss. */
  text: string;
  onPress: () => void;
}

/** Leads to the customer service when the owner's own house is not among the rows. */
export const ServiceRow = ({ text, onPress }: ServiceRowProps) => (
  <Press onPress={onPress} style={styles.row}>
    <Text style={styles.text}>
      {text}
      <Text style={styles.link}>联系客服</Text>
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  row: { height: PreDimens.p96, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: PreDimens.p26, color: PreColors.warmGrey },
  link: { color: PreColors.Orange.orange_4 },
});
