import { Colors, Dimens } from 'dovra-design';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { SurveyPage } from '../QuestionSurveyAction';
import { SurveyImages } from '../SurveyImages';
import { SurveyButton } from './SurveyButton';
import { looks } from './surveyLooks';

export const SurveyGuideView = ({ page }: { page: SurveyPage }) => (
  <View style={looks.page}>
    <Image source={SurveyImages.background} style={styles.background} />
    <ScrollView contentContainerStyle={styles.column}>
      <Image source={SurveyImages.title} aria-label="用户调查问卷" style={styles.title} />
      <Image source={SurveyImages.a_minute} aria-label="只需1分钟" style={styles.minute} />
      <Text style={[looks.text, looks.centered]}>
        为了给你提供更贴心的置家服务，我们诚邀你填写问卷，提出宝贵建议，期待你的参与！
      </Text>
      <SurveyButton
        text="开始答题"
        onPress={() => page.setState({ pageStatus: 'QUESTION_SURVEY_PROCESS' })}
      />
      <View style={styles.prizes}>
        <Image source={SurveyImages.gift} style={styles.gift} />
        <View style={styles.words}>
          <Text style={[looks.text, styles.bold]}>一大波奖品正在靠近</Text>
          <Text style={looks.note}>完成问卷的用户有机会得到神秘小礼物</Text>
        </View>
      </View>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  background: { position: 'absolute', width: '100%', height: '100%' },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Dimens.p28,
    padding: Dimens.p60,
  },
  title: { width: Dimens.p560, height: Dimens.p460 },
  minute: { width: Dimens.p240, height: Dimens.p56 },
  prizes: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Dimens.p24,
    marginTop: Dimens.p40,
    padding: Dimens.p28,
    borderRadius: Dimens.p24,
    backgroundColor: Colors.White,
  },
  gift: { width: Dimens.p100, height: Dimens.p100 },
  words: { flex: 1 },
  bold: { fontWeight: 'bold' },
});
