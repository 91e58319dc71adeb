import type { RenderStatus } from './RenderStatus';

type Id = string | number;
type None = Record<string, never> | undefined;

declare global {
  /** Messages that reach the host and every bundle, including the sender: action to payload. */
  interface BusMessages {
    // The user
    action_change_user_info: None;
    action_kickoff_logout: None;
    action_kickoff_reLogin: None;
    action_user_login: None;
    action_user_logout: None;
    action_user_not_login: None;
    action_you_zan_login: None;
    action_you_zan_logout: None;
    action_collection_changed: None;
    KelIntegralRefresh: None;
    refreshUserHome: { messageCount: number };

    // The host and its bundles
    action_activity_pause: None;
    action_decoration_bundle_appear: None;
    action_home_bundle_appear: None;
    action_im_bundle_appear: None;
    action_im_bundle_disappear: None;
    action_life_bundle_appear: None;
    action_mall_bundle_appear: None;
    action_screen_bundle_appear: None;
    action_switch_hosts: None;
    action_user_bundle_appear: None;
    'message.bundle.init.success': None;
    /** A recording begins, which would hear what plays. */
    'message.sound.pause': None;

    // Unread messages
    action_clear_message_num: None;
    action_message_all_read: None;
    action_message_box_refresh: None;
    action_message_count: None;
    action_message_read: { msgId: Id };
    message_on_receive: None;

    // The home
    action_save_house_property: { customerHouseId?: Id | null };
    home_page_tab_change: { tab: string };
    'message.action.home.push': { feedMessage: unknown[]; orderId: Id; refreshType: number };
    refreshHomeRn: None;

    // Orders and payments
    ACTION_REFRESH_MYBANKPAGE: None;
    artPayResultSuccess: None;
    create_order: { createFlag: boolean };
    /** Without `isSuccess` nobody knows whether the person was charged. */
    payResult: { isSuccess?: boolean; payResultMessage?: string; orderId?: Id; gradeId?: Id };

    // Design demands
    create_style: None;
    EMIT_REFRESH_SUBMIT_DESIGN: { orderId?: Id };
    'message.decoration.submit.design.demand': Partial<
      Record<'title' | 'desc' | 'image' | 'url' | 'rnUrl', string>
    >;
    'message.decoration.submit.design.download': { url: string };
    'message.decoration.submit.design.send': None;
    'message.decoration.submit.design.share': None;
    'message.decoration.submit.design.webview': { url: string };
    refreshStyleSubmitRecordPage: None;

    // Solutions
    ACTION_DECORATION_IS_SOLUTIONDETAIL_PAGE: { orderId: Id; solutionId: Id; solutionVersionId: Id };
    closeMyDesignListPage: None;
    DECORATION_RANK_TO_SELECTION_NOTIFICATION: None;
    /** The whole draft. */
    DRAFT_UPDATE: object;
    MyDesignListPage: None;
    MyPlanRecordRefresh: None;
    MyPlanRecordRefreshButNoScrollToTop: None;
    refreshPelMoDnaVotePage: { id: Id };
    refreshSolutionDetail: { solutionVersionId?: Id };
    saveNewVisualData: None;
    SOLUTION_DETAIL_INFO_PAGE_BACK: None;
    visual_select_temp_rank: None;

    // The progress of a render
    MQTT_HOME_DECORATION_LISTEN_TOPIC: { topic: string };
    MQTT_HOME_DECORATION_MESSAGE: RenderStatus;
    /** The topic is heard again after a lost connection, so a status may have been missed. */
    MQTT_HOME_DECORATION_RESUMED: None;
    mqtt_reconnect: None;
    MQTT_UNSUBCRIBE_TOPIC: None;
  }
}
