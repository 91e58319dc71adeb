import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorateImages } from '../../res/DecorateImages';
import { skuStyles } from '../components/skuStyles';

export const NoticeBar = ({ text, children }: { text: string; children?: ReactNode }) => (
  <View style={[skuStyles.row, styles.bar]}>
    <Text style={styles.text}>{text}</Text>
    {children}
  </View>
);

export function GiftTips({ spaceName }: { spaceName?: string | null }) {
  const [showCloseTips, setShowCloseTips] = useState(true);
  if (!showCloseTips) return null;
  return (
    <NoticeBar
      text={`我们已为您的${spaceName ?? ''}提供几款免费赠品灯具供选择，您也可以自行选择非赠品灯具，但需要支付额外费用。`}
    >
      <Press aria-label="关闭提示" hitSlop={p16} onPress={() => setShowCloseTips(false)}>
        <Image source={DecorateImages.gifts_close} style={styles.close} />
      </Press>
    </NoticeBar>
  );
}

export const NoCandidates = () => (
  <View style={styles.empty}>
    <Image source={DecorateImages.soft_empty} resizeMode="contain" style={styles.picture} />
    <Text style={skuStyles.note}>暂未发现符合条件的商品</Text>
  </View>
);

export const ListEnd = ({ hasMore }: { hasMore: boolean }) => (
  <Text style={[skuStyles.note, styles.end]}>{hasMore ? '努力加载中...' : '我也是有底线的'}</Text>
);

const { p16, p24, p30, p32, p36, p160, p300 } = PreDimens;

const styles = StyleSheet.create({
  bar: { paddingHorizontal: p30, paddingVertical: p16, backgroundColor: PreColors.Orange.orange_12 },
  text: { flex: 1, fontSize: p24, lineHeight: p36, color: PreColors.Orange.orange_4 },
  close: { width: p32, height: p32, marginLeft: p24 },
  empty: { alignItems: 'center', paddingTop: p160 },
  picture: { width: p300, height: p300 },
  end: { paddingVertical: p30, textAlign: 'center' },
});
