/*
 * Loads the questions and builds the body in which the answers are sent. In WeChat the user comes
 * from the sign-in, and its arrival makes the questions load; in the app the order is read from
 * the host instead. Both end up in state that bodyOf merges with the answers.
 */
import { host } from '@kelvra/platform';
import { log, PlatformUtils } from 'pre_box';
import { useEffect, useState } from 'react';
import { useLoad } from '@/component/load';
import { ask, type Id } from '@/services';
import { WeChatWebHelper } from '../wechat/WeChatWebHelper';
import type { WeChatUser } from '../wechat/WeChatWebService';
import { type QuestionnaireBody, QuizApi } from './QuizApi';

const questionVersion = 1;
const NO_ORDER = -1;

/**
 * Failures are logged and become null, so the promise doesn't reject and the effect below can
 * leave it unawaited.
 */
async function readHomeOrderId(): Promise<Id | null | undefined> {
  try {
    const { orderId } = JSON.parse((await host.NativeUtil?.getHomeData?.()) ?? '');
    // Number lets both -1 and "-1" count as no order, while a real id keeps the type it came with.
    return Number(orderId) === NO_ORDER ? null : orderId;
  } catch (error) {
    log('The home data were not read:', error);
    return null;
  }
}

/** The questions, and who answers them. Inside WeChat nothing loads before the user has signed in. */
export function useQuiz(isWeiXin: boolean) {
  const [userInfo, setUserInfo] = useState<WeChatUser>();
  const [orderNum, setOrderNum] = useState<Id | null | undefined>(null);
  const isWaitingForUser = isWeiXin && !userInfo;

  useEffect(() => {
    if (isWeiXin) WeChatWebHelper.getWxAndInit(undefined, setUserInfo);
    else if (!PlatformUtils.isWeb()) void readHomeOrderId().then(setOrderNum);
  }, [isWeiXin]);
  const topics = useLoad(
    async () => (isWaitingForUser ? undefined : ask(QuizApi.queryTopicInfo, { questionVersion })),
    [isWaitingForUser],
  );

  const webSource = isWeiXin ? 3 : 2;
  return {
    isWaitingForUser,
    topics,
    // Question ids come from the position of the answer, starting at 1. The user is spread last,
    // so its fields win over those of the same name; before the sign-in it adds nothing.
    bodyOf: (answerList: Id[]): QuestionnaireBody => ({
      questionVersion,
      sourceType: PlatformUtils.isWeb() ? webSource : 1,
      orderNum,
      selectedAnswerList: answerList.map((id, step) => ({ questionId: step + 1, answerIdList: [id] })),
      ...userInfo,
    }),
  };
}
