import type { ChatBody } from '@kelvra/platform';

type None = undefined;

declare global {
  /** Events inside one bundle, sent by its pages or by the host: name to payload. */
  interface BundleEvents {
    /** Requests were refused for want of a session, and no other response is to come. */
    logInDue: None;
    /** The session has passed from one person to another. */
    newPerson: None;

    // decoration
    checkTimeLine: None;
    detailToDNA: 1;
    loan_create_order: None;
    MyDesignListPage: None;
    popToTop: None;
    /** Also in the life bundle. */
    refresh: None;
    /** Also in the life bundle. The home feed listens for the bus message of this name instead. */
    refreshHomeRn: { resetHouseIndex?: boolean } | None;
    refreshHouseList: None;
    refreshLoanInfo: None;
    refreshNodeStatus: None;
    refreshOrderDetail: None;
    refreshOrderList: None;
    refreshPay: None;
    refreshTocInviteCode: None;
    rightsNotification: None;
    saveDesignSuccess: None;
    setMessageCount: { messageCount?: number } | None;
    tocShowInviteModal: None;

    // life
    /** The video's URL. */
    changeSourceLift: string;
    /** From 0 to 1. */
    changeVideoProcess: number;
    closeVideoViewPlaying: '1';
    floatViewClick: '1';
    /** Seconds. */
    getDuration: number;
    /** Seconds. */
    getPlayTime: number;
    openVideoView: '1';
    postVideoError: '1';
    remoteControlPause: None;
    remoteControlPlay: None;
    sendCurrentUserInfo: None;
    videoFinishLift: '1';
    videoPlayLift: { title?: string; authorName?: string; coverUrl?: string };
    vidoeStopLift: '1';

    // screen
    collectionRefresh: None;
    deviceListRefresh: None;
    paySuccessRefresh: None;
    personRefresh: None;
    /** The ids of the devices. */
    pushScreenRefresh: (string | number)[];
    RemoteControllerLoopSetting: boolean;
    /** The device's properties, as JSON texts. */
    RemoteControllerRefresh: { loopSetting?: string; time?: string };
    /** The schedules. */
    TimingSwitchDevicePage: object[];

    // Chat, in the home and im bundles. Listen through `ImCore`.
    'Message.kickOther': None;
    'Message.onAssignXiaoKel': None;
    'Message.onCount': None;
    'Message.onMessageReceive': ChatBody | None;
    'Message.onMessageRecommendAnswer': ChatBody | None;
    /** `msgId` is the `uuid` that the message was sent with. */
    'Message.onMessageStatus': { msgId?: string; id?: string; localStatus?: number } | None;
    'Message.onServiceStatusChange': { connected?: boolean } | None;
  }
}
