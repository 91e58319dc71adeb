import { PreColors, PreDimens } from 'pre_box';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailLook, DetailText } from './DetailLook';
import { skuStyles } from './skuStyles';

interface SectionHeadingProps {
  title?: string;
  /** "quiet" is grey; "short" has only the accent bar under it, without the line across the page. */
  look?: 'bold' | 'quiet' | 'short';
  /** At the right end. */
  children?: ReactNode;
}

export const SectionHeading = ({ title, look = 'bold', children }: SectionHeadingProps) => (
  <View style={styles.section}>
    <View style={styles.row}>
      <DetailText
        role="heading"
        style={[skuStyles.fill, look === 'quiet' ? styles.quiet : skuStyles.heading]}
      >
        {title}
      </DetailText>
      {children}
    </View>
    <View style={[look !== 'short' && styles.line, useContext(DetailLook).line]}>
      <View style={styles.bar} />
    </View>
  </View>
);

const { p4, p14, p24, p28, p30, p44, p48, PIXEL } = PreDimens;

const styles = StyleSheet.create({
  section: { marginTop: p44, marginBottom: p24 },
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: p30, marginBottom: p14 },
  quiet: { fontSize: p28, color: PreColors.warmGrey },
  line: { borderBottomWidth: PIXEL, borderColor: PreColors.line },
  bar: { width: p48, height: p4, marginLeft: p30, backgroundColor: PreColors.orange_10 },
});
