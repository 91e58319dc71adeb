/*
 * Draws a whole-house case as a card: pictures or video, name, packages if wanted, tags, order
 * count and the button that chooses it. The card holds no state: the parent says whether the case
 * is chosen and whether its video plays, and hears of presses through callbacks. The media part
 * gets its props passed through unchanged.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { listOf } from '@/services';
import type { CasePackage } from '../DnaCaseItem';
import { CaseMedia, type CaseMediaProps } from './CaseMedia';
import { ChooseButton } from './ChooseButton';
import { orderCountText, shortTag } from './caseTiles';

/** A card without packages, with the gap above it. */
export const CASE_ROW_HEIGHT = PreDimens.p770;

/**
 * The order matters: a `setType` of 1 to 4 picks the name at `setType - 1`.
 */
const packageNames = ['硬装套餐', '定制家具套餐', '活动家具套餐', '电器套餐'];

/**
 * A missing `setType` counts as 0 and looks up index -1, which finds nothing and so falls back to
 * the first name. Only kind 1 is priced by area: 680 reads "￥680/m²" there and "￥680" for kind 2.
 * Without a price the currency sign stands alone.
 */
export const packageLine = ({ setType = 0, setPrice }: CasePackage) => ({
  name: packageNames[setType - 1] ?? packageNames[0],
  price: `￥${setPrice ?? ''}${setType === 1 ? '/m²' : ''}`,
});

interface CaseCardProps extends CaseMediaProps {
  /**
   * Each package adds a row to the card, which `CASE_ROW_HEIGHT` doesn't count, so a list that
   * relies on that height must leave this off.
   */
  showsPackages?: boolean;
  isChosen: boolean;
  /**
   * Also called when the case is chosen already; the parent decides what a second press means.
   */
  onChoose(): void;
}

/** A whole-house case to choose. */
export function CaseCard({ showsPackages, isChosen, onChoose, ...media }: CaseCardProps) {
  // `item` stays inside `media`, so the texts here and the pictures in `CaseMedia` come from the
  // same case.
  const { name, solutionTag, orderCount, setList } = media.item;
  const packages = showsPackages ? listOf(setList).map(packageLine) : [];
  return (
    <View style={styles.card}>
      <CaseMedia {...media} />
      <View style={styles.title}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
      {packages.map((line) => (
        <View key={line.name + line.price} style={styles.package}>
          <Text style={styles.note}>{line.name}</Text>
          <Text style={styles.price}>{line.price}</Text>
        </View>
      ))}
      <View style={styles.foot}>
        <View style={styles.facts}>
          <View style={styles.tags}>
            {listOf(solutionTag).map((tag) => (
              <Text key={tag} style={styles.tag}>
                {shortTag(tag)}
              </Text>
            ))}
          </View>
          <Text style={styles.note}>{orderCountText(orderCount)}</Text>
        </View>
        <ChooseButton isChosen={isChosen} onPress={onChoose} />
      </View>
    </View>
  );
}

/**
 * `minHeight` lets the card grow with its packages, while title, package rows and foot keep fixed
 * heights.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: PreDimens.p750,
    marginTop: PreDimens.p20,
    paddingHorizontal: PreDimens.p40,
    paddingTop: PreDimens.p36,
    paddingBottom: PreDimens.p24,
    backgroundColor: PreColors.white,
  },
  // Room for two lines, since the lists around count on the card's height.
  title: { justifyContent: 'center', height: PreDimens.p84 },
  name: {
    fontSize: PreDimens.p30,
    lineHeight: PreDimens.p40,
    fontWeight: 'bold',
    color: PreColors.gray_one,
  },
  package: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: PreDimens.p46,
  },
  price: { fontSize: PreDimens.p28, fontWeight: 'bold', color: PreColors.Orange.orange_4 },
  foot: { flexDirection: 'row', alignItems: 'center', height: PreDimens.p96, marginTop: PreDimens.p8 },
  facts: { flex: 1, gap: PreDimens.p10 },
  tags: { flexDirection: 'row', gap: PreDimens.p12, overflow: 'hidden' },
  tag: {
    paddingHorizontal: PreDimens.p12,
    borderRadius: PreDimens.p6,
    fontSize: PreDimens.p22,
    lineHeight: PreDimens.p40,
    color: PreColors.Orange.orange_16,
    backgroundColor: PreColors.Orange.orange_12,
  },
  note: { fontSize: PreDimens.p24, color: PreColors.gray_three },
});
