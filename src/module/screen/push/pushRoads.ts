import { events } from '@kelvra/platform';
import type { Id } from '@/services';

/** What differs between the pushes of a painting, a stored work and a new photo. */
export interface PushRoad {
  texts: {
    sending: string;
    receiving: string;
    stored: string;
    failure: string;
    underReview: string;
    noScreen: string;
  };
  /** The page that the device list returns to. */
  fromLocal: string;
  /** Checks the network first, and shows the box only once the link has subscribed. */
  checksNetwork?: boolean;
  /** Sends once the link hears the screens; otherwise their reports are missed while the broker is down. */
  waitsForLink?: boolean;
  /** Milliseconds without a response after which the push counts as failed. */
  timeLimit?: number;
  failureDelay?: number;
  /** A failed request does not replace what a screen has reported. */
  keepsReport?: boolean;
  /** Shows each screen's result. Otherwise the first one decides. */
  hearsEveryScreen?: boolean;
  /** Tell the lists of other pages, with the `facilityId` of each target. */
  onAccepted?(ids: Id[]): void;
  onFailed?(ids: Id[]): void;
  onShown(ids: Id[]): void;
}

const refreshScreens = (ids: Id[]) => events.emit('pushScreenRefresh', ids);

function refreshAll(ids: Id[]) {
  refreshScreens(ids);
  events.emit('personRefresh');
}

const receiving = '画屏接收中\n该过程可能需要数秒钟...';
const stored = '图片已推送，画屏上线后会自动下载展示';

const ownTexts = {
  sending: '图片推送中...',
  failure: '推送失败，请稍后再试',
  underReview: '该设备绑定尚未审核，待通过后方可推屏',
  noScreen: '您当前尚未绑定过设备或设备处于离线状态，请先进行绑定或检查是否在线',
};

export const pushRoads = {
  painting: {
    texts: {
      sending: '图片推送中',
      receiving,
      stored,
      failure: '画屏推送失败！',
      underReview: '设备绑定尚未完成审核，待通过后方可推屏',
      noScreen: '尚未绑定过任何设备，请先去扫码绑定',
    },
    fromLocal: 'PaintingDetailsPage',
    checksNetwork: true,
    waitsForLink: true,
    timeLimit: 10_000,
    keepsReport: true,
    hearsEveryScreen: true,
    onAccepted: refreshScreens,
    onShown: refreshScreens,
  },
  storedWork: {
    texts: { ...ownTexts, receiving: '画屏接收中...', stored },
    fromLocal: 'CustomPicPage',
    onShown: refreshScreens,
  },
  photo: {
    texts: { ...ownTexts, receiving, stored: '图片已上传，待画屏上线后会自动下载显示' },
    fromLocal: 'SelectImagePage',
    waitsForLink: true,
    failureDelay: 200,
    onAccepted: refreshAll,
    onFailed: refreshAll,
    onShown: refreshAll,
  },
} satisfies Record<string, PushRoad>;
