import { PlatformUtils, PreColors } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { looks } from '@/shared/goodsOrder/looks';
import { splitAtMobile } from './splitAtMobile';

/** A courier's message, whose mobile number dials on a tap. */
export function TraceText({ text, isNewest }: { text?: string; isNewest?: boolean }) {
  const parts = splitAtMobile(text ?? '');
  if (!parts) return <Text style={[looks.text, !isNewest && looks.grey]}>{text}</Text>;
  const [before, number, after] = parts;
  return (
    <Text style={[looks.text, looks.grey]}>
      {before}
      <Text
        role="link"
        onPress={(event) => {
          event.stopPropagation();
          PlatformUtils.callTel(number);
        }}
        style={styles.number}
      >
        {number}
      </Text>
      {after}
    </Text>
  );
}

const styles = StyleSheet.create({ number: { color: PreColors.tv_blue, textDecorationLine: 'underline' } });
