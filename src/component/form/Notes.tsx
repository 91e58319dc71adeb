/*
 * Renders each string as its own line, with a leading dot on request. The text itself is the React
 * key, so the lines of one call must differ.
 */
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { texts } from './looks';

/** Small grey lines under a form. */
export const Notes = ({ lines, hasDots }: { lines: readonly string[]; hasDots?: boolean }) => (
  <View style={styles.notes}>
    {lines.map((line) => (
      <Text key={line} style={texts.note}>
        {hasDots ? `· ${line}` : line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({ notes: { gap: PreDimens.p8, paddingVertical: PreDimens.p24 } });
