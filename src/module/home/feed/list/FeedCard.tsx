import { Dimens } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PreTouchView } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { EventFunc } from '@/services/tracking';
import { assets } from '../../assets';
import { feedColors } from '../feedColors';
import type { FeedCardRecord } from '../model/FeedMessage';
import { home } from '../useHome';
import { CardContent } from './CardContent';
import { ShopCard } from './ShopCard';
import { SlideIn } from './SlideIn';

/** The category of the partner shops' cards; the others are the feed lists' indexes. */
export const SHOP = 4;
const BANNER = 4;

export interface FeedCardProps
  extends Partial<Omit<FeedCardRecord, 'data' | 'telNum' | 'hasRead' | 'isBanner'>> {
  cardCategory: number;
  date?: string;
  /** The card slides into its place. */
  animation?: boolean;
}

export function FeedCard({ animation, ...card }: FeedCardProps) {
  const view = <Card {...card} />;
  return animation ? <SlideIn>{view}</SlideIn> : view;
}

function Card({
  cardCategory,
  type,
  images = [],
  title = '',
  content = '',
  subContent = '',
  date = '',
  messageNum,
  openUrl = '',
  storeInfo,
}: FeedCardProps) {
  if (cardCategory === SHOP) return <ShopCard name={content} address={subContent} {...storeInfo} />;

  const isBanner = cardCategory === 0 && type === BANNER;
  if (isBanner && !images.length) return null;

  const open = () => {
    EventFunc({ name: `信息流卡片-${title}`, id: 'action_home_feed_card' })({ msgId: messageNum });
    home.pushAndAction(openUrl);
  };
  if (isBanner) {
    return (
      <PreTouchView aria-label="活动" onPress={open}>
        <Picture source={{ uri: images[0] }} placeholder={assets.default_background} style={styles.banner} />
      </PreTouchView>
    );
  }
  const likes = cardCategory === 0 ? undefined : messageNum;
  return (
    <PreTouchView onPress={open} style={styles.card}>
      {cardCategory === 0 ? (
        <View style={styles.head}>
          <Image source={assets.label_icon} style={styles.label} />
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.date}>{date}</Text>
        </View>
      ) : null}
      <CardContent type={type} images={images} content={content} subContent={subContent} likes={likes} />
    </PreTouchView>
  );
}

const styles = StyleSheet.create({
  banner: { width: Dimens.fill_width, height: Dimens.p200 },
  card: { paddingHorizontal: Dimens.p30, paddingTop: Dimens.p36, paddingBottom: Dimens.p50 },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: Dimens.p24 },
  label: { width: Dimens.p32, height: Dimens.p32, marginRight: Dimens.p12 },
  title: { flex: 1, fontSize: Dimens.p28, color: feedColors.dark },
  date: { marginLeft: Dimens.p20, fontSize: Dimens.p24, color: feedColors.faint },
});
