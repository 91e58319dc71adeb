import '../detail/submitDetailRecordModel';
import { Dimens, PageContainer } from 'dovra-design';
import { PreTouchLayout, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { TipDialog } from '@/component/dialog/TipDialog';
import { useChangingPage } from '@/component/page';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title';
import { FunNativeUtils, listOf } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { ChatEntry } from '@/services/chat/ChatEntry';
import { Page } from '@/services/tracking';
import { DecorationHomeService } from '../../../decorationHome/DecorationHomeService';
import { store } from '../../../store';
import { amber, looks } from '../../components/demandLooks';
import { PillButton } from '../../components/PillButton';
import { trackDemand } from '../../demandTracking';
import { DesignDemandRecordAction, type OlderDetailState } from '../DesignDemandRecordAction';
import { announceConfirmation, DETAIL_PAGE, trackedStatus, WAITING_FOR_CUSTOMER } from '../recordRules';
import type { AnsweredQuestion } from '../StyleRecord';
import { useRecordBack } from '../useRecordBack';
import { constructOldStyleData, getTipsDesc, mayModify, type OlderDetailParams } from './olderDemand';
import { QuestionView } from './QuestionView';

interface State extends OlderDetailState {
  questionList: AnsweredQuestion[];
}

const initial: State = { questionList: [], showLoading: false, taskStatus: 1, paramTaskStatus: 1 };

/** A demand from before the wizard, as questions and answers. */
function StyleSubmitDetailPage(props: ScreenProps<OlderDetailParams>) {
  const { navigation } = props;
  const [params] = useState(() => AppUtils.getParams<OlderDetailParams>({ props }));
  const page = useChangingPage(initial);
  const questionList = listOf(page.state.questionList);
  const [showTipsModal, setShowTipsModal] = useState(false);

  const loadData = useCallback(() => {
    const { dnaItem, designResponse } = params;
    const local = dnaItem ? !dnaItem.styleCommitRecordId && dnaItem : designResponse;
    if (local) return page.setState({ questionList: constructOldStyleData(local) });
    const commitRecordId = dnaItem?.styleCommitRecordId ?? params.commitRecordId;
    const orderId = params.orderId ?? dnaItem?.orderId ?? '';
    page.setState({ showLoading: true });
    DecorationHomeService.queryQuestionAnwserDetail(page, commitRecordId, orderId);
    void DesignDemandRecordAction.queryQuestionAnwserSimpleInfo(page, { commitRecordId, orderId });
  }, [page, params]);
  useEffect(() => {
    FunNativeUtils.sendTracker('/选风格提交详情');
    loadData();
  }, [loadData]);
  useMessage('refreshStyleSubmitRecordPage', loadData);

  const back = useRecordBack(navigation, params);

  function skipToSelectStylePage(): void {
    trackDemand.entrance({ page_title: DETAIL_PAGE });
    navigation.navigate('SubmitDesignDemandProcess', {
      orderId: params.orderId ?? '',
      localFrom: 'StyleSubmitDetailPage',
      isEdit: true,
    });
  }

  function anewChoice() {
    setShowTipsModal(false);
    if (page.state.taskStatus === 6) page.scope.after(100, skipToSelectStylePage);
    else skipToSelectStylePage();
  }

  const confirm = () =>
    page.scope.write(
      async () => {
        const taskId = params.dnaItem?.styleCommitRecordId ?? 0;
        await store.dispatch.submitDetailRecordModel.oldDesignUpdateAndCommitConfirmedDesignDemand({
          taskId,
        });
        announceConfirmation();
      },
      { onSuccess: () => page.scope.leave(back) },
    );

  return (
    <View style={looks.page}>
      <Title title="提交详情" onLeftClick={back} />
      <PageContainer indicator={page.state.showLoading ? 'loading' : 'success'}>
        {questionList.length > 0 && (
          <ScrollView>
            {questionList.map((question) => (
              <QuestionView key={question.questionDetail} {...question} />
            ))}
            <View style={styles.buttons}>
              {mayModify(params) && (
                <>
                  <PreTouchLayout
                    onPress={() => setShowTipsModal(true)}
                    style={[looks.centered, styles.modify]}
                  >
                    <Text style={[looks.heading, looks.white]}>修改需求</Text>
                  </PreTouchLayout>
                  <DebouncedTouchable onPress={() => ChatEntry.push()} style={looks.centered}>
                    <Text style={[looks.text, looks.amber]}>联系客服</Text>
                  </DebouncedTouchable>
                </>
              )}
              {Number(params.taskStatus) === WAITING_FOR_CUSTOMER && (
                <PillButton text="确认" onPress={confirm} />
              )}
            </View>
          </ScrollView>
        )}
      </PageContainer>
      <TipDialog
        showWindow={showTipsModal}
        title="温馨提示"
        {...getTipsDesc(page.state)}
        anewChoice={anewChoice}
        close={() => setShowTipsModal(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { padding: Dimens.p60, gap: Dimens.p36 },
  modify: { height: Dimens.p88, borderRadius: Dimens.p44, backgroundColor: amber },
});

export default Page<ScreenProps<OlderDetailParams>>({
  name: DETAIL_PAGE,
  id: '1000012',
  value({ navigation, screenProps }) {
    const read = (name: keyof OlderDetailParams) =>
      screenProps?.[name] ?? navigation.state.params?.[name] ?? '';
    return {
      orderId: read('orderId'),
      task_status: trackedStatus(read('taskStatus')),
      page_from: read('openFrom'),
      task_id: read('styleCommitRecordId'),
    };
  },
})(StyleSubmitDetailPage);
