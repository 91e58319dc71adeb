import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Reveal } from './Reveal';

/** A tab of the page: its cards in a column. */
export const Section = ({ children }: { children: ReactNode }) => (
  <Reveal>
    <ScrollView style={styles.section}>{children}</ScrollView>
  </Reveal>
);

interface SectionCardProps {
  title: string;
  color?: string;
  /** The strip of background above the card. */
  band?: number;
  /** The card ends where its content ends. */
  isTight?: boolean;
  children: ReactNode;
}

/** A white block as wide as the window, under a heading between two rules. */
export const SectionCard = ({
  title,
  color = PreColors.brown.brown1,
  band = PreDimens.p20,
  isTight,
  children,
}: SectionCardProps) => (
  <View style={[styles.card, { marginTop: band }, isTight && styles.tight]}>
    <View style={styles.heading}>
      <View style={[styles.rule, { backgroundColor: color }]} />
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text role="heading" style={[styles.title, { color }]}>
        {title}
      </Text>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <View style={[styles.rule, { backgroundColor: color }]} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { flex: 1, backgroundColor: PreColors.grey_10 },
  card: { paddingTop: PreDimens.p32, paddingBottom: PreDimens.p60, backgroundColor: 'white' },
  tight: { paddingBottom: 0 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p12,
    marginHorizontal: PreDimens.p40,
  },
  rule: { width: PreDimens.p40, height: PreDimens.p2 },
  dot: { width: PreDimens.p8, height: PreDimens.p8 },
  title: { flexShrink: 1, fontSize: PreDimens.p34, fontWeight: 'bold', textAlign: 'center' },
});
