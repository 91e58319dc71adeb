import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { ResultView } from '@/component/page/views/ResultView';
import { DebouncedTouchable } from '@/component/press';
import { AfterSalesImages } from '@/component/res';

interface CommentResultProps {
  imageSource: ImageSourcePropType;
  titleList: string[];
  /** The buttons below the lines. */
  children: ReactNode;
}

export const CommentResultComponent = ({ imageSource, titleList, children }: CommentResultProps) => (
  <ResultView picture={imageSource} pictureStyle={styles.picture}>
    {titleList.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
    <View style={styles.buttons}>{children}</View>
  </ResultView>
);

interface ResultButtonProps {
  text: string;
  isOutlined?: boolean;
  hasArrow?: boolean;
  onPress(): void;
}

export function ResultButton({ text, isOutlined, hasArrow, onPress }: ResultButtonProps) {
  const color = isOutlined ? PreColors.Orange.orange_4 : PreColors.white;
  return (
    <DebouncedTouchable onPress={onPress} style={[styles.button, !isOutlined && styles.filled]}>
      <Text style={[styles.label, { color }]}>{text}</Text>
      {hasArrow ? <Image source={AfterSalesImages.icon_right_arrow} style={styles.arrow} /> : null}
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  picture: { width: PreDimens.p156, height: PreDimens.p156, marginBottom: PreDimens.p40 },
  line: {
    textAlign: 'center',
    lineHeight: PreDimens.p52,
    fontWeight: 'bold',
    fontSize: PreDimens.p30,
    color: PreColors.tvBlack4,
  },
  buttons: { alignSelf: 'stretch', gap: PreDimens.p30, marginTop: PreDimens.p80 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p10,
    height: PreDimens.p88,
    borderWidth: 1,
    borderRadius: PreDimens.p44,
    borderColor: PreColors.Orange.orange_4,
  },
  filled: { backgroundColor: PreColors.Orange.orange_4 },
  label: { fontSize: PreDimens.p30 },
  arrow: { width: PreDimens.p32, height: PreDimens.p32 },
});
