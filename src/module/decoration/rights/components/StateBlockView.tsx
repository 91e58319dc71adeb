/*
 * Draws a state computed in privilegeStates: a mark, a bold sentence with its amount in gold, and
 * rows of labels and values. `MarkPicture` and `ValueRow` are exported as well, so that they can
 * be used without a whole block.
 */
import { PreDimens } from 'pre_box';
import { Image, type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { ic_preuse, ic_used, ic_working } from '../RightsImages';
import { layout, rightsColors, text } from './look';
import type { Mark, StateBlock } from './privilegeStates';

/**
 * Spread into `Image`, so an entry holds the picture together with its label for screen readers.
 * The keys have to cover `Mark`.
 */
const marks = {
  used: { source: ic_used, 'aria-label': '已使用' },
  working: { source: ic_working, 'aria-label': '办理中' },
  waiting: { source: ic_preuse, 'aria-label': '待使用' },
};

/**
 * The caller's style comes last and can override the default size.
 */
export const MarkPicture = ({ mark, style }: { mark?: Mark; style?: StyleProp<ImageStyle> }) =>
  mark ? <Image {...marks[mark]} style={[styles.mark, style]} /> : null;

export const ValueRow = ({
  label,
  value,
  isEmphasised,
}: {
  label: string;
  value?: string;
  isEmphasised?: boolean;
}) => (
  <View style={styles.row}>
    <Text style={text.note}>{label}</Text>
    <Text style={[text.note, styles.value, isEmphasised && styles.emphasised]}>{value}</Text>
  </View>
);

/**
 * The label of a row is also its React key, so labels within one block have to differ.
 */
export function StateBlockView({ block }: { block?: StateBlock }) {
  if (!block) return null;
  // Parts missing from the sentence are undefined, which React renders as nothing.
  const [before, amount, after] = block.sentence;
  return (
    <View style={styles.block}>
      <View style={layout.row}>
        <MarkPicture mark={block.mark} />
        <Text style={styles.sentence}>
          {before}
          <Text style={styles.amount}>{amount}</Text>
          {after}
        </Text>
      </View>
      {block.rows?.map(
        (row) => row && <ValueRow key={row[0]} label={row[0]} value={row[1]} isEmphasised={row[2]} />,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: PreDimens.p20 },
  mark: { width: PreDimens.p68, height: PreDimens.p32 },
  sentence: {
    flex: 1,
    marginLeft: PreDimens.p12,
    fontSize: PreDimens.p24,
    fontWeight: 'bold',
    color: rightsColors.ink,
  },
  amount: { fontSize: PreDimens.p32, color: rightsColors.gold },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: PreDimens.p10 },
  value: { textAlign: 'right' },
  emphasised: { fontWeight: 'bold', color: rightsColors.gold },
});
