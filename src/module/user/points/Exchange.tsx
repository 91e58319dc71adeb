import { Dimens, Router } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useCenteredTab } from '@/component/tabs/useCenteredTab';
import { jsonRouteLink } from '@/services/link/routeLink';
import { colors, look } from '../look';
import type { Artwork, PriceSection } from './PointsApi';
import { getKvbPrice, pointsPrice } from './pointsTexts';

const CARD_WIDTH = (Dimens.fill_width - Dimens.p80) / 2;

interface ExchangeBarProps {
  sections: PriceSection[];
  selectIndex: number;
  onSelect(index: number): void;
}

export function ExchangeBar({ sections, selectIndex, onSelect }: ExchangeBarProps) {
  const { barRef, onTabLayout } = useCenteredTab(selectIndex);
  return (
    <View style={styles.bar}>
      <Text style={[look.title, styles.heading]}>积分兑换</Text>
      <ScrollView
        ref={barRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {sections.map(({ id, description }, index) => (
          <Press
            key={id}
            role="tab"
            aria-selected={index === selectIndex}
            style={[styles.tab, index === selectIndex && styles.chosen]}
            onLayout={onTabLayout(index)}
            onPress={() => onSelect(index)}
          >
            <Text numberOfLines={1} style={[look.note, index === selectIndex && look.white]}>
              {description}
            </Text>
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

export const ArtworkPair = ({ artworks }: { artworks: Artwork[] }) => (
  <View style={styles.pair}>
    {artworks.map(({ worksId, worksPicUrl, worksName, price }) => (
      <Press
        key={worksId}
        guard={500}
        style={styles.card}
        onPress={() => Router.push(jsonRouteLink('mall', 'ArtProductDetail', { worksId }))}
      >
        <Picture source={{ uri: worksPicUrl ?? '' }} style={styles.picture} />
        <Text numberOfLines={1} style={look.text}>
          {worksName}
        </Text>
        <Text numberOfLines={1} style={[look.text, look.orange]}>
          {`${pointsPrice(price ?? 0)} `}
          <Text style={[look.note, styles.cash]}>{`￥${getKvbPrice(price ?? 0)}起`}</Text>
        </Text>
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { gap: Dimens.p20, paddingVertical: Dimens.p20, backgroundColor: 'white' },
  heading: { marginLeft: Dimens.p30 },
  tabs: { gap: Dimens.p16, paddingHorizontal: Dimens.p30 },
  tab: {
    paddingHorizontal: Dimens.p26,
    paddingVertical: Dimens.p12,
    borderRadius: Dimens.p30,
    backgroundColor: colors.pale,
  },
  chosen: { backgroundColor: colors.amber },
  pair: { flexDirection: 'row', gap: Dimens.p20, marginHorizontal: Dimens.p30, marginBottom: Dimens.p30 },
  card: { width: CARD_WIDTH, gap: Dimens.p8 },
  picture: { height: CARD_WIDTH, borderRadius: Dimens.p12, backgroundColor: colors.pale },
  cash: { fontSize: Dimens.p22, textDecorationLine: 'line-through' },
});
