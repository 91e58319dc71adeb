/*
 * Draws the hard-fitting standards as one table per space, each row pairing a subject with its
 * material. spacesWithItems supplies the spaces to show, and row heights are chosen from the text
 * and not measured.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { spacesWithItems } from '../hard/DnaHardCompareModal';
import type { HardStandardSpace } from '../types';

/**
 * More than 30 characters makes a text tall: 30 stay at the normal height, 31 do not, and a
 * missing text counts as 0. The two named subjects are tall despite their short names.
 */
const isTall = (text?: string) => (text ?? '').length > 30 || text === '地面和踢脚线' || text === '吊顶';

/**
 * The row index starts again in each space, so the first row of every table is shaded. One tall
 * cell is enough to make its row tall, as subject and material are both tested. The inner `key`
 * hides the space's key, which is already used on the outer View.
 */
export const HardStandardTable = ({ spaces }: { spaces?: HardStandardSpace[] }) => (
  <ScrollView contentContainerStyle={styles.content}>
    {spacesWithItems(spaces).map(({ item: space, key }) => (
      <View key={key}>
        <View style={styles.heading}>
          <View style={styles.accent} />
          <Text style={PreStyles.tvBlack32Bold}>{space.spaceName}</Text>
          <View style={styles.accent} />
        </View>
        <View style={PreStyles.line} />
        {withKeys(space.itemList).map(({ item: { subjectName, material }, index, key }) => (
          <View
            key={key}
            style={[
              styles.row,
              index === 0 && styles.first,
              (isTall(subjectName) || isTall(material)) && styles.tall,
            ]}
          >
            <Text style={styles.subject}>{subjectName}</Text>
            <View style={styles.divider} />
            <Text style={styles.material}>{material}</Text>
          </View>
        ))}
      </View>
    ))}
  </ScrollView>
);

/**
 * `tall` must come after `row` in the style array, since both set minHeight and the later one
 * wins. As these are minimum heights, longer text can still stretch a row, and the divider
 * stretches with it.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: PreDimens.p30, paddingBottom: PreDimens.p100 },
  heading: { ...PreStyles.centerRow, gap: PreDimens.p20, height: PreDimens.p110 },
  accent: { width: PreDimens.p40, height: 1, backgroundColor: PreColors.light_orange },
  row: {
    ...PreStyles.rowCenter,
    minHeight: PreDimens.p100,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  first: { backgroundColor: PreColors.bgGray1 },
  tall: { minHeight: PreDimens.p160 },
  subject: { ...PreStyles.tvBlack28, width: PreDimens.p220, textAlign: 'center' },
  divider: { ...PreStyles.lineVertical, alignSelf: 'stretch' },
  material: { ...PreStyles.tvGray28, flex: 1, paddingHorizontal: PreDimens.p24 },
});
