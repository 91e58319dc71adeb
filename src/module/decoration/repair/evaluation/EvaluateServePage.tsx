import { useKeyboardHeight } from '@kelvra/platform';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CommentField } from '@/component/form/CommentField';
import { leavePage } from '@/component/leavePage';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Stars } from '@/component/rating/Stars';
import { Title } from '@/component/title';
import { Page } from '@/services/tracking';
import { BottomBar } from '../BottomBar';
import type { Aspect, RepairRecord } from '../MaintainService';
import { blankEvaluation, EvaluateServeAction, type EvaluationState } from './EvaluateServeAction';
import { radioSatisList, SatisfactionRadioGroup } from './SatisfactionRadioGroup';

export type EvaluateServeParams = Pick<RepairRecord, 'taskId' | 'maintainTime'>;

const aspects: [Aspect, string][] = [
  ['customerServiceStar', '客服人员服务态度'],
  ['maintainServiceStar', '维修人员服务态度'],
  ['maintainTimeStar', '维修工期满意度'],
  ['maintainQualityStar', '维修质量满意度'],
];

function EvaluateServePage(props: ScreenProps<EvaluateServeParams>) {
  const { navigation } = props;
  const { taskId, maintainTime } = paramsOf<EvaluateServeParams>(props);
  const page = useChangingPage<EvaluationState>(blankEvaluation);
  const { state } = page;
  // A hardware keyboard covers nothing, so the button stays.
  const showBottomBtn = !useKeyboardHeight();
  const submit = () =>
    EvaluateServeAction.addServiceEvaluation(page, taskId, () =>
      navigation.replace('EvaluateServeSuccessPage'),
    );

  return (
    <View style={PreStyles.container}>
      <Title title="评价服务" onLeftClick={() => leavePage(navigation)} />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.column}>
        <View style={[styles.block, PreStyles.space_between]}>
          <Text style={styles.small}>服务单号：{taskId}</Text>
          <Text style={styles.small}>申请时间：{maintainTime}</Text>
        </View>
        <View style={styles.block}>
          <Text style={styles.heading}>满意度：</Text>
          <SatisfactionRadioGroup
            value={state.overallSatisfactionStar}
            onSelected={(overallSatisfactionStar) => page.setState({ overallSatisfactionStar })}
          />
          <CommentField
            value={state.evaluationContent}
            onChangeText={(evaluationContent) => page.setState({ evaluationContent })}
            note="您的评价将决定我们对相关人员的奖惩以及服务制度的改善。"
          />
        </View>
        <View style={styles.block}>
          <Text style={styles.heading}>服务评价：</Text>
          {aspects.map(([aspect, title]) => {
            const stars = state[aspect] || 0;
            return (
              <View key={aspect} role="group" aria-label={title} style={PreStyles.rowCenter}>
                <Text style={styles.aspect}>{title}</Text>
                <Stars
                  value={stars}
                  height={PreDimens.p36}
                  gap={PreDimens.p20}
                  onChange={(value) => page.setState((old) => ({ ...old, [aspect]: value }))}
                />
                <Text style={styles.level}>{radioSatisList[stars - 1]?.state}</Text>
              </View>
            );
          })}
        </View>
      </ScrollView>
      {showBottomBtn && <BottomBar text="提交" onPress={submit} />}
      <BusyOverlay isBusy={state.showPreLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { backgroundColor: PreColors.bgNormal },
  block: {
    gap: PreDimens.p28,
    marginBottom: PreDimens.p20,
    padding: PreDimens.p30,
    backgroundColor: PreColors.white,
  },
  small: { fontSize: PreDimens.p22, color: PreColors.tvGray },
  heading: { fontWeight: 'bold', fontSize: PreDimens.p28, color: PreColors.tvBlack },
  aspect: { width: PreDimens.p250, fontSize: PreDimens.p26, color: PreColors.tvBlack },
  level: { flex: 1, textAlign: 'right', fontSize: PreDimens.p24, color: PreColors.light_orange },
});

export default Page({ name: '评价服务' })(EvaluateServePage);
