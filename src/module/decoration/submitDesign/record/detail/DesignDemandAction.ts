import { Toast } from 'dovra-design';
import type { Navigation } from 'pre_box';
import type { LeavingNavigation } from '@/component/leavePage';
import { leavePage } from '@/component/leavePage';
import { type ChangingPage, coverWith, type PageScope } from '@/component/page';
import { ask, failText, type Id, ServiceError } from '@/services';
import { DecorationHomeService } from '../../../decorationHome/DecorationHomeService';
import { MainFrameService } from '../../../mainFrame/MainFrameService';
import type { AnsweredQuestion } from '../StyleRecord';

type Affirmation = Parameters<typeof MainFrameService.affirmDesignDemand.send>[0];
type VerifyingPage = ChangingPage<{ showCheckbox: boolean }> & { navigation: LeavingNavigation };
type OlderPage = Pick<ChangingPage<{ isApp?: boolean }>, 'state' | 'scope'> & {
  navigation: Pick<Navigation, 'navigate'>;
};

interface DemandInfoState {
  showLoading: boolean;
  questionList?: AnsweredQuestion[];
  mobile?: string;
  paramTaskStatus?: number;
}

const REFUSED = '用户确认失败';
const EXIT_DELAY = 1000;

/** Staff confirm a demand for the customer. */
export const DesignDemandAction = {
  sendSmsCode: ({ scope }: { scope: PageScope }, body: { mobile: string; smsType: 3 }) =>
    scope.run(() => ask(MainFrameService.sendSmsCode, body, { mayBeEmpty: true }), {
      key: 'sms',
      onSuccess: () => Toast.info('发送验证码成功'),
      onError: () => Toast.info('发送验证码失败'),
    }),

  affirmDesignDemand2: (page: VerifyingPage, body: Affirmation, reopens = false): Promise<void> =>
    page.scope.write(
      async () => {
        const isDone = await ask(MainFrameService.affirmDesignDemand, body, {
          mayBeEmpty: true,
          explain: () => REFUSED,
        });
        if (!isDone) throw new ServiceError({ code: 0 }, '确认失败');
      },
      {
        once: `affirm demand ${body.orderId} ${body.designDemandId}`,
        onBusy: coverWith('正在确认中...'),
        done: '确认成功',
        onSuccess() {
          page.setState({ showCheckbox: false });
          page.scope.leave(() => leavePage(page.navigation), EXIT_DELAY);
        },
        onError(error) {
          Toast.info(failText(error));
          if (reopens) page.setState({ showCheckbox: true });
        },
      },
    ),

  affirmDesignDemand: (page: OlderPage, body: Affirmation): Promise<void> =>
    page.scope.write(() => ask(MainFrameService.affirmDesignDemand, body), {
      once: false,
      onSuccess: () =>
        page.scope.leave(() =>
          page.navigation.navigate('DecorateStyleSubmitSuccessPage', page.state.isApp ? { isApp: true } : {}),
        ),
      onError: () => Toast.info(REFUSED),
    }),

  async queryDesignDemandInfo(page: ChangingPage<DemandInfoState>, params: { orderId?: Id }): Promise<void> {
    const { code, obj } = await MainFrameService.queryDesignDemandInfo.send(params);
    page.setState({ showLoading: false });
    if (code === 1 && obj)
      page.setState({
        questionList: obj.styleQuestionList,
        mobile: obj.mobileNum,
        paramTaskStatus: obj.taskStatus,
      });
  },

  queryQuestionAnwserDetail: DecorationHomeService.queryQuestionAnwserDetail,
};
