import { Toast } from 'dovra-design';
import { sum } from '@/component/common/money/sum';
import type { ChangingPage, PageViews } from '@/component/page';
import { ask, type Call, type Envelope, failText, type Id, listOf, orNone, sameId } from '@/services';
import type { BindResult, DrawResult, InviteCodeInfo, InviteInformation, Prize } from './Invitation';
import { InviteService } from './InviteService';

export interface InviterState {
  showLoading: boolean;
  code?: InviteCodeInfo;
  data?: InviteInformation;
  /** Red packets wait to be opened. */
  isShowHaveRed?: boolean;
}

export interface NewWelfareState {
  showLoading: boolean;
  receiveWelfare: boolean;
  inviteCode: string | null;
  /** The inviter's number. */
  mobileNum: string | null;
  waitLoading: boolean;
}

export interface WelfareListState {
  showLoading: boolean;
  data: Prize[];
  lastDrawCount: boolean;
  accessToken?: string;
}

export interface MyWelfareState {
  showLoading: boolean;
  hasFailed?: boolean;
  isOldUser: boolean;
  gotoWelfareList: boolean;
}

/** The state of the invitation's landing page on the web. */
export interface LandingState {
  /** The visitor's own number. */
  mobileNum?: string;
  verifyCode?: string;
  inviteCode?: string;
  accessToken?: string;
  showLoading?: boolean;
  data?: BindResult;
  receiveWelfare?: boolean;
  verifySuccess?: boolean;
  beginCount?: boolean;
  lastSecond?: number;
}

interface InviterPage extends ChangingPage<InviterState> {
  refs: PageViews;
  animatedIcon?(): void;
}

interface DrawingPage extends ChangingPage<{ redPackageState: boolean; howMany: number }> {
  readonly userId?: Id;
  openCoinsCloseCard(): void;
  openCardCloseCoins(result: DrawResult): void;
  endOpenCardCloseCoins(): void;
  /** Returns to what the page showed before the draw. */
  cancelDraw(again: boolean): void;
}

const TOAST_TIME = 1000;
/** The coin keeps spinning for this long after the response. */
const SETTLE_TIME = 1400;
const SMS_PAUSE = 60;
/** With this many draws left, a new user has not collected anything yet. */
const ALL_DRAWS = 5;

function toast(text: string | undefined) {
  if (text) Toast.info(text, TOAST_TIME);
}

const showMessage = (failure: unknown) => toast(failText(failure));
const ownToken = (accessToken?: string) => (accessToken ? { accessToken } : null);
/** After a failure nothing, and the loading view tells of it. */
async function answerFor<Data>(
  page: InviterPage,
  call: Call<null, Data>,
): Promise<Envelope<Data> | undefined> {
  const answer = await call.send(null);
  if (answer.code === 1) return answer;
  page.refs.loading?.processWrongCode(answer.code);
  return undefined;
}

function countDown(page: ChangingPage<LandingState>, lastSecond: number) {
  page.setState({ beginCount: lastSecond > 0, lastSecond: lastSecond || SMS_PAUSE });
  if (lastSecond > 0) page.scope.after(1000, () => countDown(page, lastSecond - 1));
}

/** What the friend's last draw has won, if fewer than `before` are left. */
async function findDraw(userId: Id | undefined, before: number): Promise<{ result: DrawResult } | undefined> {
  const { paidList, moneyList } = await orNone(ask(InviteService.getInviteInformation, null), {});
  const friend = listOf(paidList).find((each) => sameId(each.userId, userId));
  if (!friend || Number(friend.times) >= before) return undefined;
  // The newest first.
  const amounts = listOf(moneyList)
    .filter(({ mobileNum }) => mobileNum === friend.mobileNum)
    .map(({ money = 0 }) => money);
  return { result: { times: friend.times, money: amounts[0], moneyTotal: sum(amounts) } };
}

export class InviteAction {
  /** With the friends and the money. Resolves with false when something failed. */
  static async getInviteCode(page: InviterPage): Promise<boolean> {
    const code = await answerFor(page, InviteService.getInviteCode);
    if (!code) return false;
    if (!code.obj || !page.scope.isOpen) return true;
    page.setState({ code: code.obj });
    return InviteAction.getInviteInformation(page);
  }

  /** Resolves with false when it failed. */
  static async getInviteInformation(page: InviterPage): Promise<boolean> {
    const answer = await answerFor(page, InviteService.getInviteInformation);
    if (!answer || !page.scope.isOpen) return Boolean(answer);
    const data = answer.obj ?? page.state.data ?? {};
    const isShowHaveRed = data.paidList?.some((friend) => Number(friend?.times) > 0) ?? false;
    if (isShowHaveRed) page.animatedIcon?.();
    page.setState({ data, showLoading: false, isShowHaveRed });
    return true;
  }

  static doOldUserLuckyDraw(page: DrawingPage, again: boolean): Promise<void> {
    const draw = () => {
      if (!again) page.setState({ redPackageState: true });
      page.openCoinsCloseCard();
      return ask(InviteService.doOldUserLuckyDraw, { inviterUserId: page.userId }, { mayBeEmpty: true });
    };
    const { howMany } = page.state;
    return page.scope.write(draw, {
      once: `draw reward ${page.userId}`,
      find: () => findDraw(page.userId, howMany),
      onSuccess: (result) =>
        page.scope.after(SETTLE_TIME, () =>
          result ? page.openCardCloseCoins(result) : page.endOpenCardCloseCoins(),
        ),
      onError(error) {
        page.cancelDraw(again);
        toast(failText(error));
      },
    });
  }

  static async bindInviteCode(page: ChangingPage<NewWelfareState>): Promise<void> {
    const { inviteCode, mobileNum } = page.state;
    if (!inviteCode) return toast('请输入邀请码');
    await page.scope.write(
      () => ask(InviteService.bindInviteCode, { inviteCode, mobileNum }, { mayBeEmpty: true }),
      {
        once: `bind invitation ${inviteCode}`,
        onBusy: (waitLoading) => page.setState({ waitLoading }),
        async find() {
          const { binding, mobile } = await ask(InviteService.queryIsOldOrNew, null);
          return binding ? { result: { qualified: true, mobile } } : undefined;
        },
        onSuccess(result) {
          if (result?.qualified) page.setState({ mobileNum: result.mobile ?? null, receiveWelfare: true });
          else toast(result?.msg);
        },
        // The overlay has to close first.
        onError: (error) => page.scope.after(500, () => showMessage(error)),
      },
    );
  }

  static async bindInviteCodeForWeb(page: ChangingPage<LandingState>): Promise<void> {
    const { mobileNum, verifyCode, accessToken = '', inviteCode = '' } = page.state;
    if (!mobileNum) return toast('请输入手机号');
    if (!verifyCode) return toast('请输入验证码');
    const body = { smsCode: verifyCode, inviterMobile: mobileNum, accessToken, inviteCode };
    await page.scope.write(() => ask(InviteService.bindInviteCode, body, { mayBeEmpty: true }), {
      once: `bind invitation ${inviteCode} ${mobileNum}`,
      onBusy: (showLoading) => page.setState({ showLoading }),
      onSuccess(data) {
        if (data?.qualified) page.setState({ data, receiveWelfare: true, verifySuccess: true });
        else toast(data?.msg);
      },
      onError: showMessage,
    });
  }

  static async sendSMS(page: ChangingPage<LandingState>): Promise<void> {
    const { mobileNum: mobile, accessToken } = page.state;
    if (!mobile) return toast('请输入手机号');
    await page.scope.run(
      () =>
        ask(InviteService.sendSMS, { ...ownToken(accessToken), mobile, smsType: 1 }, { mayBeEmpty: true }),
      {
        key: 'sms',
        onSuccess: () => countDown(page, SMS_PAUSE),
        onError: showMessage,
      },
    );
  }

  /** Loads the prizes and whether a draw is left. Rejects when either fails. */
  static async getWelfareList(page: ChangingPage<WelfareListState>, accessToken?: string): Promise<void> {
    const loadPrizes = async () => {
      const prizes = await ask(InviteService.getWelfareList, ownToken(accessToken), { mayBeEmpty: true });
      if (prizes) page.setState({ data: listOf(prizes.prizeDtoList) });
      page.setState({ showLoading: false });
    };
    await Promise.all([loadPrizes(), InviteAction.getLuckDrawOrNotInformation(page)]);
  }

  static async getLuckDrawOrNotInformation(page: ChangingPage<WelfareListState>): Promise<void> {
    const { times } = await ask(InviteService.getLuckDrawOrNotInformation, ownToken(page.state.accessToken));
    page.setState({ lastDrawCount: Number(times) > 0 });
  }

  static queryIsOldOrNew(page: ChangingPage<NewWelfareState>): void {
    InviteService.queryIsOldOrNew(page, null, ({ obj }) => {
      if (!obj) return;
      if (!obj.old && obj.binding)
        page.setState({ receiveWelfare: true, mobileNum: obj.mobile ?? '', showLoading: false });
      else page.setState({ receiveWelfare: false, showLoading: false });
    });
  }

  static async queryIsNew(page: ChangingPage<MyWelfareState>): Promise<void> {
    const call = InviteService.queryCurrentUserIsOldOrNew;
    const status = await ask(call, null, { mayBeEmpty: true }).catch(() => 'unknown' as const);
    if (status === 'unknown') return page.setState({ showLoading: false, hasFailed: true });
    page.setState({
      showLoading: false,
      isOldUser: Boolean(status?.old),
      gotoWelfareList: Boolean(status?.binding) && (status?.residueNum ?? 0) < ALL_DRAWS,
    });
  }
}
