import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DecorationModuleImages } from '@/component/res';

interface FormRowProps {
  /** The step is done. A row without it has no mark. */
  isSelected?: boolean;
  /** No line leads on to the next mark. */
  isNextHide?: boolean;
  isLast?: boolean;
  children: ReactNode;
}

const { point_finish, point_will } = DecorationModuleImages;

/** A row of the house editor with the mark of its step. */
export const FormRow = ({ isSelected, isNextHide, isLast, children }: FormRowProps) => (
  <View style={styles.row}>
    <View style={styles.step}>
      {isSelected === undefined ? null : (
        <Image source={isSelected ? point_finish : point_will} style={styles.mark} />
      )}
      {isNextHide ? null : <View style={styles.line} />}
    </View>
    <View style={[styles.content, !isLast && styles.divided]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: PreDimens.p30 },
  step: { width: PreDimens.p28, marginRight: PreDimens.p24, alignItems: 'center' },
  mark: { width: PreDimens.p28, height: PreDimens.p28, marginTop: PreDimens.p34 },
  line: {
    position: 'absolute',
    top: PreDimens.p70,
    // Up to the mark of the next row
    bottom: -PreDimens.p26,
    width: PreDimens.p2,
    backgroundColor: PreColors.Grey.grey_22,
  },
  content: {
    flex: 1,
    paddingTop: PreDimens.p28,
    paddingBottom: PreDimens.p28,
    paddingRight: PreDimens.p30,
  },
  divided: { borderBottomWidth: PreDimens.p1, borderBottomColor: PreColors.Grey.grey_17 },
});
