import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { looks } from '../components/demandLooks';
import { SubmitDesignImages } from '../SubmitDesignImages';

interface SectionHeadingProps {
  text: string;
  isAnswered: boolean;
  /** At the row's right end. */
  children?: ReactNode;
}

export const SectionHeading = ({ text, isAnswered, children }: SectionHeadingProps) => (
  <View style={[looks.row, styles.row]}>
    <Image
      source={isAnswered ? SubmitDesignImages.yellowSuccess : SubmitDesignImages.pointGrey}
      style={styles.mark}
    />
    <Text style={[looks.text, styles.text]}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { gap: PreDimens.p12, minHeight: PreDimens.p96, paddingHorizontal: PreDimens.p40 },
  mark: { width: PreDimens.p32, height: PreDimens.p32 },
  text: { flex: 1, fontWeight: 'bold' },
});
