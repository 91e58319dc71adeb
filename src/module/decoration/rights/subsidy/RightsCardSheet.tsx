import { DialogWindow, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { layout, Remote, rightsColors, text } from '../components/look';
import type { RightsItem } from '../Rights';
import { descClose } from './NewRightsImages';
import { ContactLink } from './parts';

const SLOT = PreDimens.p530;
const OPENING_TIME = 500;

const Card = ({ item }: { item: RightsItem }) => (
  <>
    <View style={styles.card}>
      <Text style={[text.heading, text.centred]}>{item.itemName}</Text>
      <ScrollView>
        <Text style={[text.note, styles.content]}>{item.itemContent}</Text>
        <Text style={text.bold}>特权如何使用？</Text>
        <Text style={text.note}>{item.consumeDesc}</Text>
      </ScrollView>
      <ContactLink source="我的订单权益" />
    </View>
    <Remote uri={item.url} style={styles.picture} />
  </>
);

interface RightsCardSheetProps {
  /** An empty entry keeps its slot. */
  items: (RightsItem | undefined)[];
  /** The card to scroll to; the sheet is closed without one. */
  index?: number;
  onClose(): void;
}

export function RightsCardSheet({ items, index, onClose }: RightsCardSheetProps) {
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    if (index === undefined) return;
    const timer = setTimeout(() => strip.current?.scrollTo({ x: index * SLOT }), OPENING_TIME);
    return () => clearTimeout(timer);
  }, [index]);
  return (
    <DialogWindow
      visible={index !== undefined}
      shade="rgba(0, 0, 0, 0.6)"
      onShadePress={onClose}
      onBack={onClose}
    >
      <View style={styles.box}>
        <View style={layout.fill}>
          <ScrollView
            ref={strip}
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.strip}
          >
            {items.map((item, place) => (
              <View key={item?.itemId ?? `empty${place}`} style={styles.slot}>
                {item && <Card item={item} />}
              </View>
            ))}
          </ScrollView>
        </View>
        <Press aria-label="关闭" style={styles.close} onPress={onClose}>
          <Image source={descClose} style={styles.closeIcon} />
        </Press>
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  box: { width: PreDimens.fill_width, height: PreDimens.p900 },
  strip: { paddingHorizontal: (PreDimens.fill_width - SLOT) / 2 },
  slot: { width: SLOT, paddingHorizontal: PreDimens.p15 },
  card: {
    flex: 1,
    marginTop: PreDimens.p64,
    paddingTop: PreDimens.p84,
    paddingHorizontal: PreDimens.p40,
    borderRadius: PreDimens.p24,
    backgroundColor: 'white',
  },
  picture: {
    position: 'absolute',
    alignSelf: 'center',
    width: PreDimens.p128,
    height: PreDimens.p128,
    borderRadius: PreDimens.p64,
    backgroundColor: 'white',
  },
  content: {
    marginBottom: PreDimens.p24,
    paddingVertical: PreDimens.p24,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: rightsColors.line,
  },
  close: { alignSelf: 'center', marginTop: PreDimens.p40 },
  closeIcon: { width: PreDimens.p72, height: PreDimens.p72 },
});
