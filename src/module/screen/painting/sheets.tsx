/*
 * Provides the two sheets of the painting page: one to choose a way to pay, one to read the
 * purchase notice. Both pass visible and onClose through to the shared Sheet and fill in its
 * title, button and content. The pay sheet only keeps the choice; its button hands the chosen key
 * to actionButton, which makes the order and calls the host.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { looks } from '../components/looks';
import { type Closable, Sheet } from '../components/Sheet';
import type { Painting } from '../records';
import { ScreenImages } from '../ScreenImages';
import { withPrice } from './pushOffer';

/**
 * The first entry is the one selected at the start, so reordering the list changes the default.
 * The key goes on to the host's payment call and must stay with its way to pay.
 */
const ways = [
  { key: 2, name: '微信支付', hint: '需要安装微信客户端', picture: ScreenImages.wx },
  { key: 1, name: '支付宝支付', hint: '需要安装支付宝客户端', picture: ScreenImages.alipay },
];

interface ArtPaySheetProps extends Closable {
  data: Painting;
  actionButton(payKey: number): void;
}

export function ArtPaySheet({ data, actionButton, ...sheet }: ArtPaySheetProps) {
  // Kept above Sheet, so the choice survives closing and reopening for as long as this component
  // stays mounted.
  const [payKey, setPayKey] = useState(ways[0].key);
  // With an artPrice of 12 the button reads "￥12  支付"; without a price withPrice trims the label
  // to "支付".
  return (
    <Sheet
      {...sheet}
      title="支付"
      button={{ title: withPrice(data, '  支付'), onPress: () => actionButton(payKey) }}
    >
      {ways.map(({ key, name, hint, picture }) => (
        <Press
          key={key}
          role="radio"
          aria-checked={key === payKey}
          onPress={() => setPayKey(key)}
          style={styles.way}
        >
          <Image source={picture} style={styles.picture} />
          <View style={looks.fill}>
            <Text style={looks.text}>{name}</Text>
            <Text style={looks.note}>{hint}</Text>
          </View>
          <Image source={key === payKey ? ScreenImages.yes : ScreenImages.no} style={styles.mark} />
        </Press>
      ))}
    </Sheet>
  );
}

/**
 * Breaks the notice after each Chinese full stop, so "甲。乙。" becomes two lines. The default covers
 * an undefined notice and the optional call a null one, as the sheet is rendered even when there
 * is no notice.
 */
export const PurchaseNoticeSheet = ({ data = '', ...sheet }: Closable & { data?: string }) => (
  <Sheet {...sheet} title="购买须知" button={{ title: '知道了', onPress: sheet.onClose }}>
    <ScrollView>
      <Text style={[looks.text, styles.notice]}>{data?.replaceAll('。', '。 \n')}</Text>
    </ScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p24,
    height: PreDimens.p124,
    paddingHorizontal: PreDimens.p60,
  },
  picture: { width: PreDimens.p68, height: PreDimens.p68 },
  mark: { width: PreDimens.p40, height: PreDimens.p40 },
  notice: { padding: PreDimens.p30, paddingBottom: 0, lineHeight: PreDimens.p48 },
});
