import { bottomInset } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { Picture } from 'dovra-design/core';
import { PlatformUtils, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { LoadView } from '@/component/load';
import { useBackPressed } from '@/component/useBackPressed';
import { FunNativeUtils, type Id, listOf } from '@/services';
import { staticPicture } from '../info/staticPicture';
import { PictureButton } from './components/PictureButton';
import { QuizQuestionView } from './components/QuizQuestionView';
import { QuizTitle } from './components/QuizTitle';
import { useQuiz } from './useQuiz';

export default function ColorAnalysisPage(props: ScreenProps & { isWeiXin?: boolean }) {
  const { navigation, isWeiXin = false } = props;
  const { isWaitingForUser, topics, bodyOf } = useQuiz(isWeiXin);
  const [isStartPage, setIsStartPage] = useState(true);
  useBackPressed(navigation, BackController.backNative);
  useEffect(() => void FunNativeUtils.hideTabBar(true), []);

  function submit(answerList: Id[]) {
    const resultPage = PlatformUtils.isWeb() ? 'WebColorAnalyzeResultPage' : 'ColorAnalysisResultPage';
    AppUtils.replacePage(navigation, resultPage, bodyOf(answerList));
  }

  if (isWaitingForUser) return null;
  return (
    <View style={PreStyles.container}>
      <QuizTitle onBack={() => leavePage(navigation, { to: 'pop' })} />
      {isStartPage ? (
        <View style={styles.start}>
          <View style={StyleSheet.absoluteFill}>
            <Picture
              fallback={null}
              source={{ uri: staticPicture('quiz_start.png') }}
              style={styles.picture}
            />
          </View>
          <PictureButton
            label="开始测试"
            picture="quiz_begin"
            isLarge
            onPress={() => setIsStartPage(false)}
          />
        </View>
      ) : (
        <LoadView {...topics}>
          {({ questionList }) => <QuizQuestionView topicList={listOf(questionList)} onSubmit={submit} />}
        </LoadView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // On a short phone it loses its foot, not the heading.
  picture: { width: '100%', height: 2 * Dimens.fill_width, minHeight: '100%' },
  start: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: Dimens.p80 + bottomInset(),
  },
});
