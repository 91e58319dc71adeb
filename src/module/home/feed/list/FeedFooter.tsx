import { Dimens } from 'dovra-design';
import { StyleSheet, Text, View } from 'react-native';
import { feedColors } from '../feedColors';
import { useShownList } from './useShownList';

/** Closes a list whose last page is there. */
export function FeedFooter() {
  const { messages, hasMore } = useShownList();
  if (!messages.length || hasMore) return null;
  return (
    <View style={styles.footer}>
      <View style={styles.line} />
      <Text style={styles.text}>页面有尽头 服务无止境</Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: Dimens.p160 },
  line: { width: Dimens.p60, height: Dimens.PIXEL, backgroundColor: feedColors.line },
  text: { marginHorizontal: Dimens.p20, fontSize: Dimens.p22, color: feedColors.faint },
});
