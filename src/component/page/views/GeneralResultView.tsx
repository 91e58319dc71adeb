import { PreColors } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title } from '../../title/Title';
import { ResultView, type ResultViewProps } from './ResultView';

interface GeneralResultViewProps extends Omit<ResultViewProps, 'hint' | 'children'> {
  headerTitle?: string;
  /** Replaces the bullet lines. */
  customDesc?(): ReactNode;
  /** Shows the bubble with `specialText`. */
  special?: boolean;
  specialText?: string;
  borderBottom?: ReactNode;
}

/** A result that covers its whole page, title bar included, for as long as it is rendered. */
export function GeneralResultView({
  headerTitle = '提交签约成功',
  title = '恭喜您成功签约KelvraTavora！',
  subTitle = '稍后可查阅置家服务合同',
  customDesc,
  special,
  specialText,
  borderBottom,
  ...result
}: GeneralResultViewProps) {
  return (
    <View style={styles.cover}>
      <Title title={headerTitle} isLeftShow={false} noLine style={styles.bar} />
      <ResultView {...result} title={title} subTitle={subTitle} hint={special ? specialText : undefined}>
        {customDesc ? (customDesc() ?? false) : undefined}
      </ResultView>
      {borderBottom}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, backgroundColor: PreColors.white },
  bar: { backgroundColor: '#F9F9F9' },
});
