/*
 * Lays packages out as a scrolling grid of cards, with the chosen one marked by its border. The
 * grid keeps no choice of its own: the chosen id comes in as a prop and a press hands the whole
 * record back through click, so the caller has to store the choice and pass the new id down before
 * the mark moves. A second press area on the card opens the detail page with the record as its
 * parameter. The summary of name, tags and price is exported separately because the detail page
 * shows the same block.
 */
import { Picture, Press } from 'dovra-design/core';
import { PreColors, useNavigation } from 'pre_box';
import {
  Image,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import type { PackageRecord } from './PackageCatalogue';
import { priceParts, tagsOf } from './packageTexts';

/**
 * Label colours by the exact style text of a record. A style without an entry, such as 北欧, falls
 * back to '#BF8045' in the grid.
 */
const styleColors: Record<string, string> = { 现代: '#333333', 轻奢: '#914C3F' };

/**
 * The price text is cut into number and unit so that the unit can be set smaller: '935元/m²' shows
 * 935 large and 元/m² small. Tags serve as their own React keys, so a record shouldn't repeat one.
 */
export function PackageSummary({ record, style }: { record: PackageRecord; style?: StyleProp<ViewStyle> }) {
  const { amount, unit } = priceParts(record.price);
  return (
    <View style={[styles.summary, style]}>
      <Text style={styles.name}>{record.setName}</Text>
      <View style={styles.tags}>
        {tagsOf(record.lable).map((tag) => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
      <View style={styles.priceRow}>
        <Text style={styles.price}>
          {amount}
          <Text style={styles.small}>{unit}</Text>
        </Text>
        <Text style={styles.small}>{record.people}人选择</Text>
      </View>
    </View>
  );
}

interface PackageCardGridProps {
  dataList: PackageRecord[];
  /**
   * Space above the scroll area. A page whose header floats over the content passes its height
   * here; one whose header takes up room in the layout passes 0.
   */
  componentTop: number;
  /**
   * While it is undefined no record matches, so no card is marked.
   */
  selectId?: number;
  /**
   * Called for the chosen card too, so the receiver decides whether a second press keeps the
   * choice or takes it back.
   */
  click(record: PackageRecord): void;
}

export function PackageCardGrid({ dataList, componentTop, selectId, click }: PackageCardGridProps) {
  // The detail press calls it with optional chaining, so without a navigation that press does
  // nothing.
  const navigation = useNavigation();
  const { width, height } = useWindowDimensions();
  // The longer side counts, so turning the device doesn't change the size of the cards. A 667 by
  // 375 window gives 0.89 and cards about 320 wide; from 750 upwards the scale stays 1 and cards
  // are 360 wide.
  const scale = Math.min(1, Math.max(width, height) / 750);
  // The maximum width keeps rows to two cards: at full scale two cards and their gap take 728 of
  // the 758 allowed, while a third would need 1096. The two press areas are siblings, not nested,
  // so opening the details doesn't also choose the package.
  return (
    <ScrollView
      style={{ marginTop: componentTop }}
      contentContainerStyle={[styles.grid, { maxWidth: 740 * scale + 18, gap: scale < 1 ? 4 : 8 }]}
    >
      {dataList.map((record) => (
        <View
          key={record.setId}
          style={[styles.card, { width: 360 * scale }, record.setId === selectId && styles.chosen]}
        >
          <Press
            role="radio"
            aria-label={record.setName}
            aria-checked={record.setId === selectId}
            style={styles.choice}
            onPress={() => click(record)}
          >
            <View style={styles.upper}>
              <Picture
                source={{ uri: `${record.picUrl}!M-SMALL` }}
                style={[styles.picture, { width: 140 * scale }]}
              />
              {record.style !== '-' && (
                <Text style={[styles.style, { backgroundColor: styleColors[record.style] ?? '#BF8045' }]}>
                  {record.style}
                </Text>
              )}
              <PackageSummary record={record} style={styles.beside} />
            </View>
            <View style={styles.lower}>
              <Image source={Images.logo} style={styles.logo} />
              <Text numberOfLines={1} style={styles.points}>
                {record.sellingPoints}
              </Text>
            </View>
          </Press>
          <Press
            style={styles.detail}
            onPress={() => navigation?.navigate('SuitDetailPage', { detail: record })}
          >
            <Text style={styles.points}>详情 </Text>
            <Image source={Images.space_selected_right} style={styles.arrow} />
          </Press>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The detail button is taken out of the flow and lies over the right end of the lower row. The
 * right padding of 64 in lower keeps the selling points from running under it, so change the two
 * together. The chosen style merely recolours a border that the card already has, so choosing
 * moves nothing.
 */
const styles = StyleSheet.create({
  grid: {
    width: '100%',
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingTop: 14,
    // The band with the buttons; the list itself adds the phone's own bar.
    paddingBottom: 78,
  },
  card: {
    minHeight: 171,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: 'black',
    backgroundColor: PreColors.bg_gray2,
  },
  chosen: { borderColor: visualColors.accent },
  choice: { flexGrow: 1, paddingTop: 10, paddingHorizontal: 10 },
  upper: { minHeight: 110, flexDirection: 'row', gap: 12 },
  picture: { height: 110, borderRadius: 6 },
  style: {
    position: 'absolute',
    paddingHorizontal: 6,
    borderTopLeftRadius: 6,
    borderBottomRightRadius: 6,
    fontSize: 11,
    lineHeight: 18,
    color: PreColors.white,
  },
  summary: { gap: 8 },
  beside: { flexGrow: 1, flexShrink: 1 },
  name: { fontSize: 16, fontWeight: 'bold', color: PreColors.white },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: {
    paddingHorizontal: 5,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 17,
    color: PreColors.Orange.orange_15,
    backgroundColor: PreColors.Brown.brown_9,
  },
  priceRow: {
    marginTop: 'auto',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
  },
  price: { fontSize: 19, fontWeight: 'bold', color: visualColors.accent },
  small: { fontSize: 11, fontWeight: 'normal', color: PreColors.gray_three },
  lower: {
    flexGrow: 1,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 10,
    paddingRight: 64,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: PreColors.Black.black_1,
  },
  logo: { width: 16, height: 16 },
  points: { flexShrink: 1, fontSize: 12, color: visualColors.lightText },
  detail: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
  },
  arrow: { width: 10, height: 10 },
});
