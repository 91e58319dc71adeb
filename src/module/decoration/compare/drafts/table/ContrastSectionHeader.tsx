/*
 * Renders the title bar of a table section, used both inside the table and as the fixed bar above
 * it.
 */
import { Colors } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { compareStyles } from '../../compareStyles';
import { DraftContrastImages } from '../../DraftContrastImages';
import { sizes } from './sizes';

const sectionTitles = { base: '基础信息', spaces: '各空间清单明细' };
/**
 * Derived from the titles, so a new section is added there and cannot lack a title.
 */
export type Section = keyof typeof sectionTitles;

interface ContrastSectionHeaderProps {
  section: Section;
  /** The bar above the table, which opens the screening panel. */
  isFixed?: boolean;
}

/**
 * `isFixed` matters only for `spaces`, as `base` has the arrow either way.
 */
export const ContrastSectionHeader = ({ section, isFixed }: ContrastSectionHeaderProps) => (
  <View style={[compareStyles.underlined, styles.bar]}>
    <View style={styles.half}>
      <Text style={styles.title}>{sectionTitles[section]}</Text>
      {(section === 'base' || isFixed) && (
        <Image source={DraftContrastImages.bottom_arrow} style={styles.arrow} />
      )}
    </View>
    <Text style={styles.hint}>{section === 'spaces' ? '（可点击具体商品查看详情）' : ' '}</Text>
  </View>
);

const { fill_width, p12, p20, p24, p34 } = PreDimens;
/**
 * Two halves and the left padding leave p20 free at the right: for a width of 750, each half is
 * 355, and 20 + 710 leaves 20.
 */
const half = fill_width / 2 - p20;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: sizes.bar,
    paddingLeft: p20,
    backgroundColor: Colors.White,
  },
  half: { width: half, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: p34, fontWeight: 'bold', color: Colors.Dark },
  arrow: { width: p20, height: p12, marginLeft: p12 },
  hint: { width: half, textAlign: 'right', fontSize: p24, color: Colors.LightDark },
});
