import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { accent, texts } from '@/component/form/looks';
import * as LoanImages from '../LoanImages';

export interface StageContent {
  title: string;
  picture: ImageSourcePropType;
  text: string;
  body?: ReactNode;
}

/** The shadow's first and last slice keep their height; those between stretch with the card. */
const Shadowed = ({ slices, children }: { slices: ImageSourcePropType[]; children: ReactNode }) => (
  <View style={styles.shadowed}>
    <View style={styles.shadow}>
      {slices.map((slice, index) => (
        <Image
          // biome-ignore lint/suspicious/noArrayIndexKey: the slices never change
          key={index}
          source={slice}
          resizeMode="stretch"
          style={index === 0 || index === slices.length - 1 ? styles.edge : styles.middle}
        />
      ))}
    </View>
    {children}
  </View>
);

const bigShadow = [
  LoanImages.big_shadow_top,
  LoanImages.big_shadow_middle_top,
  LoanImages.big_shadow_middle_bottom,
  LoanImages.big_shadow_bottom,
];
const smallShadow = [
  LoanImages.small_shadow_top,
  LoanImages.small_shadow_middle,
  LoanImages.small_shadow_bottom,
];

/** The card of the current stage. */
export const LoanStageCard = ({ title, picture, text, body }: StageContent) => (
  <Shadowed slices={bigShadow}>
    <View style={[styles.card, styles.large]}>
      <View style={styles.band}>
        <Image source={picture} tintColor={PreColors.white} style={styles.largePicture} />
        <View style={styles.bandTexts}>
          <Text style={[texts.heading, styles.white]}>{title}</Text>
          <Text style={[texts.note, styles.white]}>{text}</Text>
        </View>
      </View>
      <View style={styles.body}>{body}</View>
    </View>
  </Shadowed>
);

interface StripProps extends StageContent {
  isPassed: boolean;
  isUnfolded: boolean;
  onToggle(): void;
  /** Stands at the top right. */
  action?: ReactNode;
}

export const StageStrip = ({
  title,
  picture,
  text,
  body,
  isPassed,
  isUnfolded,
  onToggle,
  action,
}: StripProps) => (
  <Shadowed slices={smallShadow}>
    <View>
      <Press aria-expanded={isUnfolded} onPress={onToggle} style={[styles.card, styles.strip]}>
        <View style={styles.head}>
          <Image source={picture} style={styles.picture} />
          <Text style={isPassed ? [texts.body, texts.bold] : texts.label}>{title}</Text>
        </View>
        {isUnfolded ? (
          <View style={styles.unfolded}>
            <Text style={texts.note}>{text}</Text>
            {body}
          </View>
        ) : null}
      </Press>
      {action ? <View style={styles.action}>{action}</View> : null}
    </View>
  </Shadowed>
);

const { p6, p16, p20, p24, p30, p36, p44, p60, p72, p116, p650, p690 } = PreDimens;

const styles = StyleSheet.create({
  shadowed: { padding: p30, pointerEvents: 'box-none' },
  shadow: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  edge: { width: '100%', height: p60 },
  middle: { width: '100%', height: 0, flex: 1 },
  card: { borderRadius: p16, overflow: 'hidden', backgroundColor: PreColors.white },
  large: { width: p690 },
  band: { ...PreStyles.rowCenter, gap: p24, padding: p30, backgroundColor: accent },
  bandTexts: { flex: 1, gap: p6 },
  white: { color: PreColors.white },
  largePicture: { width: p72, height: p72 },
  body: { paddingHorizontal: p36, paddingBottom: p30 },
  strip: { width: p650, paddingHorizontal: p30 },
  head: { ...PreStyles.rowCenter, gap: p20, height: p116 },
  picture: { width: p44, height: p44 },
  unfolded: { paddingBottom: p36 },
  action: { position: 'absolute', top: 0, right: p30, height: p116, justifyContent: 'center' },
});
