/*
 * Draws the sections that a mall detail page is put together from: price, custom-made note,
 * artist, introduction and the bar at the bottom. The parts hold no state and read no store; they
 * draw what their props give them and hand presses back or on to the chat. Their data may still be
 * absent, so they fall back to blanks or zero.
 */
import { Picture } from 'dovra-design/core';
import { PreDimens, PreTouchView } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ChatEntry } from '@/services/chat/ChatEntry';
import { looks } from '@/shared/mall/looks';
import { ActionBar } from '../common/ActionBar';
import { HtmlView } from '../common/HtmlView';
import { MallImages } from '../MallImages';
import type { ArtistInfo, ProductRecord } from '../records';

interface DetailPriceBlockProps {
  name?: string;
  price?: number | string;
  visitNum?: number;
  children?: ReactNode;
}

/**
 * A missing visit count is shown as 0, while a missing price leaves the bare ¥ sign. The children
 * come below the price row, inside the padded block.
 */
export const DetailPriceBlock = ({ name, price, visitNum, children }: DetailPriceBlockProps) => (
  <>
    <View style={styles.block}>
      <Text style={looks.heading}>{name}</Text>
      <View style={looks.row}>
        <Text style={[looks.price, styles.price]}>¥{price}</Text>
        <Image source={MallImages.readNum} style={looks.icon} />
        <Text style={looks.note}>{visitNum ?? 0}</Text>
      </View>
      {children}
    </View>
    <View style={looks.band} />
  </>
);

/**
 * The flag has to be exactly 1; with 0 or no flag the row takes up no space.
 */
export const SpecialCustomRow = ({ specialFlag, specialDesc }: ProductRecord) =>
  specialFlag === 1 ? (
    <>
      <View style={looks.row}>
        <Image source={MallImages.check} style={looks.icon} />
        <Text style={looks.text}>支持特色定制</Text>
      </View>
      <Text style={looks.note}>{specialDesc}</Text>
    </>
  ) : null;

/**
 * The row is drawn and can be pressed even without artist data, so onPress has to cope with that.
 * A count of 0 is left blank just like a missing one, because || replaces both.
 */
export const ArtistRow = ({ artistInfo, onPress }: { artistInfo?: ArtistInfo; onPress(): void }) => (
  <>
    <PreTouchView onPress={onPress} style={[looks.row, styles.block]}>
      <Picture source={{ uri: artistInfo?.personPicUrl }} style={styles.portrait} />
      <View style={looks.fill}>
        <Text style={looks.name}>艺术家:{artistInfo?.artistName}</Text>
        <Text style={looks.note}>{artistInfo?.totalWorksNum || ''}件作品</Text>
      </View>
      <Image source={MallImages.rightIcon} style={looks.icon} />
    </PreTouchView>
    <View style={looks.band} />
  </>
);

export const DetailIntro = ({ html, margin }: { html?: string; margin?: number }) => (
  <>
    <View style={[looks.row, looks.center, styles.block]}>
      <Image source={MallImages.leftLine} style={styles.ornament} />
      <Text style={looks.name}>商品详情</Text>
      <Image source={MallImages.rightLine} style={styles.ornament} />
    </View>
    <HtmlView html={html} margin={margin} />
  </>
);

/**
 * The extra data goes to the chat as it is at the moment of the press. The page's own buttons are
 * the children and follow the service button.
 */
export const DetailBottomBar = ({ chatExtra, children }: { chatExtra?: object; children: ReactNode }) => (
  <ActionBar>
    <PreTouchView
      onPress={() => ChatEntry.push('商品详情', chatExtra)}
      style={[looks.center, styles.service]}
    >
      <Image source={MallImages.customerServer} style={styles.headset} />
      <Text style={looks.note}>客服</Text>
    </PreTouchView>
    {children}
  </ActionBar>
);

/**
 * The portrait's radius is half its side, which makes it round, and the hidden overflow clips the
 * picture to that circle.
 */
const styles = StyleSheet.create({
  block: { gap: PreDimens.p16, padding: PreDimens.p30 },
  price: { flex: 1, fontSize: PreDimens.p40, fontWeight: 'bold' },
  portrait: { width: PreDimens.p90, height: PreDimens.p90, borderRadius: PreDimens.p45, overflow: 'hidden' },
  ornament: { width: PreDimens.p120, height: PreDimens.p24 },
  service: { width: PreDimens.p100 },
  headset: { width: PreDimens.p44, height: PreDimens.p44 },
});
