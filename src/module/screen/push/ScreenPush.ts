/*
 * Runs a push as one `Attempt` at a time, which moves from subscribing to sending to ended.
 * `start` leads through `subscribe` to the request, and `follow` turns its response into a box.
 * Meanwhile `hear` takes the link's reports, which can arrive before or after that response. Both
 * sides share the attempt: `awaited` says whether a report still counts, and `isReported` which
 * boxes the response may still show.
 */
import { Toast } from 'dovra-design';
import { FunNativeUtils, type Id, listOf } from '@/services';
import { BoxType, resultBox, type StatusBox } from '../components/ScreenStatusModal';
import { type LinkReport, MqttLinkStatus, type ScreenMqtt } from '../link/ScreenMqtt';
import type { PushResults, Screen } from '../records';
import type { PushRoad } from './pushRoads';

/** Calls `onSending` once the picture is uploaded: until then the screens report on other pictures. */
export type SendPicture = (macIdList: string[], onSending: () => void) => Promise<PushResults>;

interface PushingPage {
  link(): Pick<ScreenMqtt, 'subscribeArray'> | undefined;
  show(box: StatusBox): void;
  /** A screen has reported on a push, whatever its outcome. */
  onResult?(): void;
}

interface Attempt {
  ids: Id[];
  phase: 'subscribing' | 'sending' | 'ended';
  /** The results still to come. The link also hears the pushes of the rest of the family. */
  awaited: number;
  /** A screen's own report may overtake the service's response. */
  isReported?: boolean;
}

const linkFailures: number[] = [
  MqttLinkStatus.subscriptionRefused,
  MqttLinkStatus.connectionFailed,
  MqttLinkStatus.connectionLost,
];

/** Subscribes to the screens, sends the picture once, and turns what follows into the status box. */
export class ScreenPush {
  private attempt?: Attempt;

  constructor(
    private readonly road: PushRoad,
    private readonly page: PushingPage,
  ) {}

  start(screens: Screen[], send: SendPicture): void {
    const next = (isConnected: boolean) =>
      isConnected ? this.subscribe(screens, send) : Toast.info('请检查您的手机网络！');
    if (this.road.checksNetwork) FunNativeUtils.isNetworkConnected(next);
    else next(true);
  }

  hear({ code, message }: LinkReport): void {
    const { attempt, page } = this;
    if (!attempt) return;
    // A lost link matters only before sending. Ending the attempt here also keeps a later
    // reconnection from sending a picture that was already reported as failed.
    if (attempt.phase === 'subscribing' && linkFailures.includes(code)) {
      attempt.phase = 'ended';
      page.show(resultBox('failure', '推送失败，请稍后再试'));
    }
    if (code !== MqttLinkStatus.pushResult) return;
    const isShown = message.downloadState === 1;
    // Comes before the `awaited` check, so the lists are refreshed even by a report that does not
    // count for the box.
    if (isShown) this.road.onShown(attempt.ids);
    if (!attempt.awaited) return;
    attempt.awaited -= 1;
    if (isShown || message.downloadState === 0) {
      attempt.isReported = true;
      page.show(isShown ? resultBox('success', '画屏推送成功！') : resultBox('failure', '画屏推送失败！'));
    }
    page.onResult?.();
  }

  private subscribe(screens: Screen[], send: SendPicture): void {
    // Drops a second tap while a push is still running. Once a screen has reported, a new push may
    // start even if the old response is outstanding.
    if (this.attempt && this.attempt.phase !== 'ended' && !this.attempt.isReported) return;
    const attempt: Attempt = {
      ids: screens.map(({ facilityId }) => facilityId),
      phase: 'subscribing',
      awaited: 0,
    };
    this.attempt = attempt;
    const macIdList = screens.map(({ macId }) => macId);
    const sending = { modalStatus: BoxType.sending, textDesc: this.road.texts.sending };
    if (!this.road.checksNetwork) this.page.show(sending);
    const begin = () => {
      // The link's callback can come repeatedly; the phase lets only the first one send.
      if (attempt.phase !== 'subscribing') return;
      attempt.phase = 'sending';
      this.page.show(sending);
      const listen = () => {
        // For three screens this is 3 if the road hears every screen, otherwise 1. Until it is
        // set, `hear` counts no report.
        attempt.awaited = this.road.hearsEveryScreen ? screens.length : 1;
      };
      this.follow(attempt, send(macIdList, listen));
    };
    if (!this.road.waitsForLink) begin();
    // The link calls back again after every reconnection and every later subscription.
    this.page.link()?.subscribeArray(macIdList, begin);
  }

  private follow(attempt: Attempt, response: Promise<PushResults>): void {
    const { texts, timeLimit, failureDelay = 0, keepsReport, onAccepted, onFailed } = this.road;
    const end = (box: StatusBox) => {
      attempt.phase = 'ended';
      // A report already says more than "receiving", so that box always gives way. A failure gives
      // way only on roads with `keepsReport`, and the stored box does not.
      const yieldsToReport =
        box.modalStatus === BoxType.receiving || (keepsReport && box.modalStatus === BoxType.failure);
      // The response of a replaced attempt must not cover the box of the newer one.
      if (attempt === this.attempt && !(attempt.isReported && yieldsToReport)) this.page.show(box);
    };
    const fail = () => {
      end(resultBox('failure', texts.failure));
      onFailed?.(attempt.ids);
    };
    // The limit does not cancel the request: a response that comes after it still replaces the
    // failure box.
    const limit = timeLimit ? setTimeout(fail, timeLimit) : undefined;
    response
      .finally(() => clearTimeout(limit))
      .then(
        ({ resultDateList }) => {
          // One screen with another result is enough for the receiving box: 0 and 1 give
          // "receiving", 0 and 0 give "stored". An empty list counts as all offline.
          const areAllOffline = listOf(resultDateList).every(({ pushResult }) => pushResult === 0);
          const receiving = {
            modalStatus: BoxType.receiving,
            textDesc: texts.receiving,
            isShowCloseBtn: true,
          };
          end(areAllOffline ? resultBox('stored', texts.stored) : receiving);
          onAccepted?.(attempt.ids);
        },
        () => setTimeout(fail, failureDelay),
      );
  }
}
