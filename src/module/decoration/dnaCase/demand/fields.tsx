import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import type { SampleDesign } from '../api/PersonalNeedService';
import { CheckMark } from '../components/SchemeGoodsRow';

export const Field = ({
  title,
  right,
  children,
}: {
  title: string;
  right?: ReactNode;
  children: ReactNode;
}) => (
  <View style={styles.field}>
    <View style={styles.heading}>
      <Text style={PreStyles.tvBlack32Bold}>{title}</Text>
      {right}
    </View>
    {children}
  </View>
);

interface ChipsProps {
  labels: string[];
  chosen: (string | undefined)[];
  role?: 'checkbox' | 'radio';
  /** Without it the chips are only shown. */
  onPress?(label: string): void;
}

export const Chips = ({ labels, chosen, role = 'checkbox', onPress }: ChipsProps) => (
  <View style={styles.grid}>
    {withKeys(labels).map(({ item: label, key }) => {
      const isChosen = chosen.includes(label);
      const chip = (
        <Text key={key} style={[styles.chip, isChosen && styles.chosen]}>
          {label}
        </Text>
      );
      return onPress ? (
        <Press key={key} role={role} aria-checked={isChosen} onPress={() => onPress(label)}>
          {chip}
        </Press>
      ) : (
        chip
      );
    })}
  </View>
);

interface SampleGridProps {
  samples: SampleDesign[];
  chosen: string[];
  onPress(style: string): void;
}

export const SampleGrid = ({ samples, chosen, onPress }: SampleGridProps) => (
  <View style={styles.grid}>
    {withKeys(samples).map(({ item: { artistic, headImgUrl }, key }) =>
      artistic ? (
        <Press
          key={key}
          role="checkbox"
          aria-checked={chosen.includes(artistic)}
          onPress={() => onPress(artistic)}
        >
          <PreImage uri={headImgUrl} resizeMode="cover" style={styles.sample} />
          <View style={styles.caption}>
            <Text style={PreStyles.tvBlack28}>{artistic}</Text>
            <CheckMark isChecked={chosen.includes(artistic)} />
          </View>
        </Press>
      ) : null,
    )}
  </View>
);

const styles = StyleSheet.create({
  field: { paddingHorizontal: PreDimens.p30, paddingVertical: PreDimens.p24, gap: PreDimens.p24 },
  heading: { ...PreStyles.space_between, alignItems: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p20 },
  chip: {
    ...PreStyles.tvGray28,
    paddingHorizontal: PreDimens.p28,
    borderRadius: PreDimens.p32,
    overflow: 'hidden',
    lineHeight: PreDimens.p64,
    backgroundColor: PreColors.Grey.grey_20,
  },
  chosen: { color: PreColors.white, backgroundColor: PreColors.bgLighOrange },
  sample: { width: PreDimens.p334, height: PreDimens.p220, borderRadius: PreDimens.p12 },
  caption: { ...PreStyles.space_between, alignItems: 'center', height: PreDimens.p60 },
});
