import { webPage } from '@kelvra/platform';
import { Colors, NavigationBar, Toast } from 'dovra-design';
import { PlatformUtils, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { AlertView } from '@/component/dialog/AlertView';
import { leavePage } from '@/component/leavePage';
import { LoadView } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { SurveyLoadingSpinner } from '@/component/toast/SurveyLoadingSpinner';
import { useBackPressed } from '@/component/useBackPressed';
import { useBackSwiped } from '@/component/useBackSwiped';
import { OpinionForm } from './components/OpinionForm';
import type { OpinionIds, OpinionSpace, OpinionSubject } from './Opinion';
import { checkHasChosen } from './opinionRules';
import { ProgramOpinionAction } from './ProgramOpinionAction';
import { useOpinion } from './useOpinion';
import { closeWebView, isOpenedDirectly } from './webAddress';

export interface EditRequestParams extends OpinionSubject, OpinionIds {
  /** Reloads the counts of the solution choice. */
  returnCallback?: () => void;
  fromListPage?: string;
}

/** Records a customer's opinions space by space, in the app and in the web build. */
export default function EditRequestPage(props: ScreenProps<EditRequestParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf<EditRequestParams>(props));
  const [isDirect] = useState(isOpenedDirectly);
  const scope = usePageScope();
  const opinion = useOpinion(params);
  // Apart from the loaded opinion, which loads again after a write.
  const [edited, setEdited] = useState<OpinionSpace[]>();
  const data = opinion.data && { ...opinion.data, ...(edited && { reviseOpinionList: edited }) };
  const [showSaveBox, setShowSaveBox] = useState(false);
  const [showLoading, setShowLoading] = useState(false);

  function submitContent(onSuccess?: () => void) {
    const draft = { ...data, source: params.source, createUserId: params.createUserId };
    void scope.write(() => ProgramOpinionAction.addOrUpdateProgramOpinionDraft(draft), {
      once: `save opinion ${params.solutionId} ${params.orderNum}`,
      onBusy: setShowLoading,
      onSuccess,
    });
  }

  function confirm() {
    if (checkHasChosen(data)) submitContent();
    else Toast.info('您没有需要提交的意见，请先去录入吧。', 2000);
  }

  function leave(isSaved: boolean) {
    if (isDirect || (PlatformUtils.isWeb() && params.fromListPage)) {
      if (isSaved) webPage.callBridge('plan.submitIdea');
      closeWebView();
    } else {
      callParam(params.returnCallback);
      leavePage(navigation);
    }
  }

  function back() {
    if (showLoading) return;
    if (edited) setShowSaveBox(true);
    else if (isDirect) closeWebView();
    else leavePage(navigation);
  }
  useBackPressed(navigation, back);
  useBackSwiped(edited || showLoading ? back : undefined);

  const choose = (shouldSave: boolean) => () => {
    setShowSaveBox(false);
    if (shouldSave) submitContent(() => scope.leave(() => leave(true)));
    else scope.leave(() => leave(false));
  };

  return (
    <View style={PreStyles.container}>
      <NavigationBar
        title="方案修改意见"
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="确定"
        rightTextStyle={{ color: Colors.Orange }}
        onRightClick={confirm}
      />
      <LoadView {...opinion}>
        {({ reviseOpinionList }) => (
          <OpinionForm spaces={edited ?? reviseOpinionList ?? []} onChange={setEdited} />
        )}
      </LoadView>
      {showSaveBox && (
        <AlertView
          contain="您刚才已为用户记录或修改了方案意见内容，是否需要保存，方便下次继续使用？"
          bottom={[
            { title: '保存', onPress: choose(true) },
            { title: '不保存', onPress: choose(false) },
          ]}
        />
      )}
      {showLoading && <SurveyLoadingSpinner onPress={() => setShowLoading(false)} />}
    </View>
  );
}
