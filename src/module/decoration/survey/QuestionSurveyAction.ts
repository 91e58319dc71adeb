import { webPage } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { PlatformUtils } from 'pre_box';
import { BackController } from '@/component/BackController';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import type { ChangingPage } from '@/component/page';
import { OverlayToast } from '@/component/toast/OverlayToast';
import { ask, failText, type Id, sameId } from '@/services';
import { InvestigateService, type PhoneProof } from './InvestigateService';
import { QuestionSurveyConstants, type SurveyResult, type SurveyScreen } from './QuestionSurveyConstants';
import { getInQuestionListAnswerState, mapQuestions, type Questionnaire, withLists } from './questionnaire';

const {
  QUESTION_SURVEY_DATA,
  QUESTION_SURVEY_GUIDE,
  QUESTION_SURVEY_PROCESS,
  QUESTION_SURVEY_RESULT,
  QUESTION_RESULT_CONTINUE,
  QUESTION_RESULT_SUCCESS,
  QUESTION_RESULT_SUSPENDED,
} = QuestionSurveyConstants;

export interface QuestionSurveyParams {
  orderId?: Id;
  investigateId?: Id;
}

export interface SurveyState {
  showLoading: boolean;
  pageStatus: SurveyScreen;
  resultStatus: SurveyResult;
  data: Questionnaire;
  orderId?: Id;
  startTime: number;
  /** After a successful commit everything is read-only. */
  questionSurveyDisabled: boolean;
  scrollToNotAnswerVisible: boolean;
  prompt?: 'incomplete' | 'unsaved';
  mobileValVisible: boolean;
  /** The web commit's spinner. */
  isSpinning: boolean;
}

export type SurveyPage = ChangingPage<SurveyState>;

export const initialSurvey = (orderId?: Id): SurveyState => ({
  showLoading: true,
  pageStatus: QUESTION_SURVEY_GUIDE,
  resultStatus: QUESTION_RESULT_SUSPENDED,
  data: { questionList: [] },
  orderId,
  startTime: Date.now(),
  questionSurveyDisabled: false,
  scrollToNotAnswerVisible: false,
  mobileValVisible: false,
  isSpinning: false,
});

const SAVING = 'saving';

const result = (resultStatus: SurveyResult) => ({
  showLoading: false,
  pageStatus: QUESTION_SURVEY_RESULT,
  resultStatus,
});

const showOverlay = (isBusy: boolean) => (isBusy ? OverlayToast.loading() : OverlayToast.stop());
const TOAST_TIME = 2000;
const showRefusal = (error: unknown) => Toast.info(failText(error), TOAST_TIME);

async function readDraft({ orderId, investigateId }: QuestionSurveyParams) {
  const draft = await CacheStorage.get<{ orderId?: Id; data?: Questionnaire }>(QUESTION_SURVEY_DATA);
  if (!Array.isArray(draft?.data?.questionList) || draft.orderId !== orderId) return undefined;
  return !investigateId || sameId(draft.data.id, investigateId) ? draft.data : undefined;
}

async function commit({ state }: SurveyPage, proof?: PhoneProof): Promise<Questionnaire> {
  const { data, orderId, startTime } = state;
  await ask(
    InvestigateService.commitInvestigate,
    {
      investigateId: data.id ?? [],
      investigateName: data.name ?? [],
      selectedQuestions: data.questionList,
      orderId,
      channel: proof ? 2 : 1,
      consumeTime: Math.floor((Date.now() - startTime) / 1000),
      ...proof,
    },
    { mayBeEmpty: true },
  );
  if (!proof) CacheStorage.remove(QUESTION_SURVEY_DATA);
  return data;
}

/** Takes the record that was sent: the owner can go on tapping once a slow commit's overlay has gone. */
const showCommitted = (page: SurveyPage, data: Questionnaire) =>
  page.setState({
    ...result(QUESTION_RESULT_SUCCESS),
    data,
    questionSurveyDisabled: true,
    prompt: undefined,
    mobileValVisible: false,
  });

export class QuestionSurveyAction {
  static async queryQuestionListForCache(page: SurveyPage, params: QuestionSurveyParams): Promise<void> {
    const draft = await readDraft(params);
    if (!draft) return QuestionSurveyAction.queryQuestionList(page, params);
    page.setState({ ...result(QUESTION_RESULT_CONTINUE), data: withLists(draft) });
  }

  static async queryQuestionList(page: SurveyPage, { investigateId }: QuestionSurveyParams): Promise<void> {
    const { code, obj } = await InvestigateService.queryDraftList.send({ investigateId: investigateId || 1 });
    // Each press on the loading view asks again, and a late response must not replace the owner's answers.
    if (code !== 1 || !page.state.showLoading) return;
    if (obj) page.setState({ data: withLists(obj), showLoading: false });
    else page.setState(result(QUESTION_RESULT_SUSPENDED));
  }

  static setQuestionBlockCardHeight(page: SurveyPage, viewHeight: number, index: number): void {
    page.setState(({ data }) => ({
      data: mapQuestions(data, (question, at) => (at === index - 1 ? { ...question, viewHeight } : question)),
    }));
  }

  static continueAnswering(page: SurveyPage): void {
    page.setState({ pageStatus: QUESTION_SURVEY_PROCESS, prompt: undefined, scrollToNotAnswerVisible: true });
  }

  static again(page: SurveyPage): void {
    const data = mapQuestions(page.state.data, (question) => ({ ...question, selectedAnswers: [] }));
    CacheStorage.remove(QUESTION_SURVEY_DATA);
    page.setState({ data, pageStatus: QUESTION_SURVEY_PROCESS });
  }

  static submit(page: SurveyPage): void {
    const isWeb = PlatformUtils.isWeb();
    page.setState({ prompt: undefined, mobileValVisible: isWeb && !page.scope.isWriting() });
    if (!isWeb) QuestionSurveyAction.commitInvestigate(page);
  }

  static commitInvestigate(page: SurveyPage): Promise<void> {
    return page.scope.write(() => commit(page), {
      once: `send survey ${page.state.data.id}`,
      onBusy: showOverlay,
      onSuccess: (data) => showCommitted(page, data),
      onError: (error) => OverlayToast.info(failText(error)),
    });
  }

  /** The verification comes back after a refusal. */
  static commitInvestigateForWeb(page: SurveyPage, mobile: string, authCode: string): Promise<void> {
    return page.scope.write(() => commit(page, { mobile, authCode }), {
      once: `send survey ${page.state.data.id}`,
      onBusy: (isSpinning) => page.setState({ isSpinning }),
      onSuccess: (data) => showCommitted(page, data),
      onError: showRefusal,
    });
  }

  static getAuthCodeByMobile(mobile: string, startCount: () => void): void {
    if (!mobile) {
      Toast.info('请输入手机号！', TOAST_TIME);
      return;
    }
    startCount();
    ask(InvestigateService.sendSmsCode, { mobile, smsType: 2 }, { mayBeEmpty: true }).catch(showRefusal);
  }

  static hasUnsaved({ state }: Pick<SurveyPage, 'state'>): boolean {
    const { data, pageStatus, questionSurveyDisabled } = state;
    const isOpen = !questionSurveyDisabled && pageStatus !== QUESTION_SURVEY_RESULT;
    return isOpen && Boolean(getInQuestionListAnswerState(data.questionList).hasAnswer);
  }

  static backPressedCheck(page: SurveyPage): void {
    if (page.scope.isHeld) return;
    if (page.state.prompt) page.setState({ prompt: undefined });
    else if (QuestionSurveyAction.hasUnsaved(page)) page.setState({ prompt: 'unsaved' });
    else QuestionSurveyAction.backPressed(page);
  }

  static backPressed(page: SurveyPage): void {
    page.setState({ prompt: undefined });
    if (PlatformUtils.isWeb()) webPage.leave();
    else page.scope.leave(BackController.backNative);
  }

  static saveSurveyToCache(page: SurveyPage): Promise<void> {
    const { orderId, data } = page.state;
    page.setState({ prompt: undefined });
    CacheStorage.save(QUESTION_SURVEY_DATA, { orderId, data });
    return page.scope.run(() => new Promise<void>((resolve) => page.scope.after(1000, resolve)), {
      key: SAVING,
      onBusy: showOverlay,
      onSuccess: () => QuestionSurveyAction.backPressed(page),
    });
  }
}
