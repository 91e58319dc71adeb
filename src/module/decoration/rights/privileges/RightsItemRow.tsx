/*
 * Draws one privilege as a row that folds its description out and in. The open state follows from
 * startsOpen and the number of taps, and an effect on that number reports an opening to the
 * parent. Pages can add a subtitle, a grade label or a control of their own at the right.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type ReactNode, useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { layout, Remote, text } from '../components/look';
import type { RightsItem } from '../Rights';
import { RightsGrade } from '../RightsConst';
import { arrow_down, arrow_top, bojin_label, zuanshi_label } from '../RightsImages';

/**
 * Grades other than these two have no label, so the lookup gives undefined and no image is drawn.
 */
const labels: Record<number, number | undefined> = {
  [RightsGrade.PLATINUM]: bojin_label,
  [RightsGrade.DIAMONDS]: zuanshi_label,
};

/**
 * The usage heading depends on consumeDesc, so it does not stand over an empty text.
 */
export const ItemDescription = ({ item }: { item: RightsItem }) => (
  <View style={styles.description}>
    <Text style={text.note}>{item.itemContent}</Text>
    {!!item.consumeDesc && <Text style={[text.bold, styles.usage]}>权益使用说明</Text>}
    <Text style={text.note}>{item.consumeDesc}</Text>
  </View>
);

interface RightsItemRowProps {
  data: RightsItem;
  subtitle?: string;
  startsOpen?: boolean;
  showsGrade?: boolean;
  /** Replaces the arrow at the right, which then follows the name. */
  right?: ReactNode;
  /** Runs once a tap has opened the row and it has rendered so. */
  onOpened?(): void;
}

/** A privilege whose description opens and closes. */
export function RightsItemRow({
  data,
  subtitle,
  startsOpen = false,
  showsGrade,
  right,
  onOpened,
}: RightsItemRowProps) {
  const [taps, setTaps] = useState(0);
  // An odd number of taps flips the starting state: closed at first, 1 tap opens and 2 close; with
  // startsOpen, 1 tap closes and 2 open. The effect skips 0 taps, so a row that starts open does
  // not call onOpened on mounting.
  const isOpen = startsOpen !== (taps % 2 === 1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reacts to taps only
  useEffect(() => void (taps && isOpen && onOpened?.()), [taps]);
  const label = showsGrade && labels[data.gradeId ?? 0];
  const arrow = <Image source={isOpen ? arrow_top : arrow_down} style={styles.arrow} />;
  // The right element sits beside the Press, not inside it, so using it does not fold the row.
  return (
    <View style={styles.item}>
      <View style={layout.row}>
        <Press aria-expanded={isOpen} style={[layout.row, layout.fill]} onPress={() => setTaps(taps + 1)}>
          <Remote uri={data.url} style={styles.picture} />
          <View style={layout.fill}>
            <View style={layout.row}>
              <Text style={[text.bold, styles.name]}>{data.itemPointName}</Text>
              {!!label && <Image source={label} style={styles.label} />}
              {right && arrow}
            </View>
            {!!subtitle && <Text style={text.note}>{subtitle}</Text>}
          </View>
          {!right && arrow}
        </Press>
        {right}
      </View>
      {isOpen && (
        <View style={styles.indent}>
          <ItemDescription item={data} />
        </View>
      )}
    </View>
  );
}

/**
 * The indent of 104 is the picture's 80 plus its margin of 24, which lines the description up with
 * the name.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: PreDimens.p40, paddingVertical: PreDimens.p28 },
  picture: {
    width: PreDimens.p80,
    height: PreDimens.p80,
    marginRight: PreDimens.p24,
    backgroundColor: 'white',
  },
  name: { marginRight: PreDimens.p12, fontSize: PreDimens.p32 },
  label: { width: PreDimens.p64, height: PreDimens.p32 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
  indent: { marginLeft: PreDimens.p104 },
  description: { marginTop: PreDimens.p16 },
  usage: { marginTop: PreDimens.p16 },
});
