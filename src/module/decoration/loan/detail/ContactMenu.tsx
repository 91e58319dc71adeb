import { Press, useBackKey } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { BarMetrics } from '@/component/title/BarMetrics';
import { FunNativeUtils } from '@/services';
import { ChatEntry } from '@/services/chat';
import * as LoanImages from '../LoanImages';

export function ContactMenu({ mobile, onClose }: { mobile: string; onClose(): void }) {
  useBackKey(true, onClose);
  const entries = [
    { text: '在线客服', icon: LoanImages.ic_message, open: () => ChatEntry.push('Kelvra贷') },
    { text: '联系置家顾问', icon: LoanImages.ic_tel, open: () => FunNativeUtils.phone(mobile) },
  ];
  return (
    <View style={StyleSheet.absoluteFill}>
      <Press aria-label="关闭" onPress={onClose} style={StyleSheet.absoluteFill} />
      <ImageBackground source={LoanImages.bubble} style={styles.bubble}>
        {entries.map(({ text, icon, open }) => (
          <Press
            key={text}
            onPress={() => {
              onClose();
              open();
            }}
            style={styles.entry}
          >
            <Image source={icon} style={styles.icon} />
            <Text style={styles.text}>{text}</Text>
          </Press>
        ))}
      </ImageBackground>
    </View>
  );
}

const { p12, p16, p28, p36, p200, p300 } = PreDimens;

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: BarMetrics.titleBarHeight - p12,
    right: p16,
    width: p300,
    height: p200,
    paddingTop: p16,
  },
  entry: { ...PreStyles.rowCenter, flex: 1, gap: p16, paddingHorizontal: p28 },
  icon: { width: p36, height: p36 },
  text: { fontSize: p28, color: PreColors.white },
});
