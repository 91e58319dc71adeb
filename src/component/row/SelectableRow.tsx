import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchLayout } from '../basic/TouchLayout';
import { ResImages } from '../res';

interface SelectableRowProps {
  /** Of the row and the area that selects it. */
  height: number;
  /** Of the line before the selector. */
  lineHeight: number;
  /** Without a selector the row ends in its margin, or in nothing. */
  selector: 'shown' | 'margin' | 'none';
  isChosen: boolean;
  onSelect: () => void;
  onPress?: () => void;
  isPressDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row to open by its body and to choose by the mark at its end. */
export const SelectableRow = ({
  height,
  lineHeight,
  selector,
  isChosen,
  onSelect,
  onPress,
  isPressDisabled,
  style,
  children,
}: SelectableRowProps) => (
  <View style={styles.ground}>
    <View style={[PreStyles.row, { minHeight: height }]}>
      <TouchLayout onPress={onPress} disable={isPressDisabled} style={[styles.body, style]}>
        <View style={styles.content}>{children}</View>
      </TouchLayout>
      {selector === 'margin' ? <View style={styles.margin} /> : null}
      {selector === 'shown' ? (
        <>
          <View style={[styles.line, { height: lineHeight }]} />
          <TouchLayout
            role="checkbox"
            aria-label="选择"
            aria-checked={isChosen}
            onPress={onSelect}
            style={[styles.selector, { height }]}
          >
            <Image source={isChosen ? ResImages.v2Chose : ResImages.v2Circle} style={styles.mark} />
          </TouchLayout>
        </>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  ground: {
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
    backgroundColor: PreColors.white,
  },
  body: { flex: 1, justifyContent: 'center' },
  content: { ...PreStyles.row, paddingLeft: PreDimens.p30 },
  margin: { width: PreDimens.p30 },
  line: { width: 1, marginTop: PreDimens.p20, backgroundColor: PreColors.bgDarkGray },
  selector: { ...PreStyles.center, paddingHorizontal: PreDimens.p50 },
  mark: { width: PreDimens.p44, height: PreDimens.p44 },
});
