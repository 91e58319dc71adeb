import { Dimens } from 'dovra-design';
import { PreTouchLayout } from 'pre_box';
import { Image, StyleSheet } from 'react-native';
import * as QuizImages from '../QuizImages';
import { QuizBackdrop } from './QuizBackdrop';

export const QuizFailedView = ({ evaluatingAgain }: { evaluatingAgain(): void }) => (
  <QuizBackdrop lines={['很抱歉，小Kel没有分析出结果', '请您再测一次吧']}>
    <PreTouchLayout
      aria-label="再测一次"
      underlayColor="transparent"
      onPress={evaluatingAgain}
      style={styles.retry}
    >
      <Image source={QuizImages.toMeasure} style={styles.picture} />
    </PreTouchLayout>
  </QuizBackdrop>
);

const styles = StyleSheet.create({
  retry: { marginTop: Dimens.p60 },
  picture: { width: Dimens.p400, height: Dimens.p104 },
});
