import { Dimens, Toast } from 'dovra-design';
import { PreTouchLayout, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { TipDialog } from '@/component/dialog/TipDialog';
import { LoadView, useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title';
import { ask, FunNativeUtils, failText, listOf, orNone } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { ChatEntry } from '@/services/chat/ChatEntry';
import { Page } from '@/services/tracking';
import { HouseInfoService } from '../../../house/HouseInfoService';
import { amber, looks } from '../../components/demandLooks';
import { PillButton } from '../../components/PillButton';
import { trackDemand } from '../../demandTracking';
import { DesignDemandRecordService } from '../DesignDemandRecordService';
import { confirmDemand } from '../detail/recordActions';
import { DETAIL_PAGE, trackedStatus, WAITING_FOR_CUSTOMER } from '../recordRules';
import type { SimpleInfo } from '../StyleRecord';
import { useRecordBack } from '../useRecordBack';
import { constructOldStyleData, getTipsDesc, mayModify, type OlderDetailParams } from './olderDemand';
import { QuestionView } from './QuestionView';

/** The oldest demands have no id: their questions are made of their own fields. */
const ownRecord = ({ dnaItem, designResponse }: OlderDetailParams) =>
  dnaItem ? !dnaItem.styleCommitRecordId && dnaItem : designResponse;

const idsOf = ({ dnaItem, ...params }: OlderDetailParams) => ({
  commitRecordId: dnaItem?.styleCommitRecordId ?? params.commitRecordId ?? '',
  orderId: params.orderId ?? dnaItem?.orderId ?? '',
});

async function loadQuestions(params: OlderDetailParams) {
  const own = ownRecord(params);
  return own ? constructOldStyleData(own) : ask(HouseInfoService.queryQuestionAnwserDetail, idsOf(params));
}

/** Whether the design has begun. */
async function loadInfo(params: OlderDetailParams): Promise<SimpleInfo> {
  if (ownRecord(params)) return {};
  return orNone(ask(DesignDemandRecordService.queryQuestionAnwserSimpleInfo, idsOf(params)), {});
}

/** A demand from before the wizard, as questions and answers. */
function StyleSubmitDetailPage(props: ScreenProps<OlderDetailParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf<OlderDetailParams>(props));
  const scope = usePageScope();
  const demand = useLoad(() => loadQuestions(params));
  const info = useLoad(() => loadInfo(params));
  const [showTipsModal, setShowTipsModal] = useState(false);
  useEffect(() => FunNativeUtils.sendTracker('/选风格提交详情'), []);
  useMessage('refreshStyleSubmitRecordPage', () => {
    void demand.refresh();
    void info.refresh();
  });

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
    if (info.data?.taskStatus === 6) scope.after(100, skipToSelectStylePage);
    else skipToSelectStylePage();
  }

  const confirm = () =>
    confirmDemand(
      scope,
      { taskId: params.dnaItem?.styleCommitRecordId ?? 0 },
      {
        onBusy: loadingToast,
        onSuccess: () => scope.leave(back),
        onError(error) {
          Toast.info(failText(error));
          scope.leave(back);
        },
      },
    );

  return (
    <View style={looks.page}>
      <Title title="提交详情" onLeftClick={back} />
      <LoadView {...demand}>
        {(questions) => (
          <ScrollView>
            {listOf(questions).map((question) => (
              <QuestionView key={question.questionDetail} {...question} />
            ))}
            <View style={styles.buttons}>
              {mayModify(params) && (
                <>
                  <PreTouchLayout
                    onPress={() =>
                      scope.run(info.need, { onBusy: loadingToast, onSuccess: () => setShowTipsModal(true) })
                    }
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
      </LoadView>
      <TipDialog
        showWindow={showTipsModal}
        title="温馨提示"
        {...getTipsDesc(info.data ?? {})}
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
