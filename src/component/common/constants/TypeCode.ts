/** Event names, states of lists and pages, and what happens after a house is saved. */
export const TypeCode = {
  RSP_OK: 1,
  RSP_ERROR: 0,

  GA_EVENT_CLICK: '按钮点击',
  GA_TAB_SWITCH: 'TAB切换',

  /** Payment type of a deposit. */
  down_payment: 1,

  PAGE_NO_NET: 0,
  PAGE_NO_CONTENT: 1,
  PAGE_NO_SERVICE: 2,

  REFRESH: 1,
  LOAD_MORE: 2,

  // `finishAction` of the house editor
  GO_PAY: 1,
  GO_HOME: 2,
  GO_TO_NEXT_PAGE: 3,
  GO_PLAN_LIST: 4,

  PAY_FROM_RNHOME: false,
  CACHE_VISUAL_DATA: 'visualData',

  // Events inside the bundle
  EMIT_SAVE_DESIGN_SUCCESS: 'saveDesignSuccess',
  /** Also sent on the message bus, where the home feed listens for it. */
  EMIT_REFRESH_HOME: 'refreshHomeRn',
  EMIT_REFRESH_PAY: 'refreshPay',
  EMIT_TOC_INVITE_CODE: 'refreshTocInviteCode',
  EMIT_TOC_SHOW_INVITE_MODAL: 'tocShowInviteModal',
  ARTICLE_COMMENT_NOTIFICATION: 'articleCommentNotification',
  LOAN_CREATE_ORDER: 'loan_create_order',
  EMIT_REFRESH_LIST: 'refreshOrderList',
  EMIT_REFRESH_HOUSE: 'refreshHouseList',

  // Events of the host
  EMIT_POP_TO_TOP: 'popToTop',
  EMIT_CHECK_TIME_LINE: 'checkTimeLine',
  RIGHTS_NOTIFICATION: 'rightsNotification',

  // Bus messages, which reach every bundle
  CREATE_ORDER: 'create_order',
  CREATE_STYLE: 'create_style',
  /** The list that reloads on it lives in the user bundle, which the in-bundle emitter does not reach. */
  EMIT_REFRESH_MY_DESIGN_LIST_PAGE: 'MyDesignListPage',
  EMIT_CLOSE_MY_DESIGN_LIST_PAGE: 'closeMyDesignListPage',
  EMIT_SAVE_VISUAL_DATA: 'saveNewVisualData',
  EMIT_REFRESH_STYLE_SUBMIT_RECORD_PAGE: 'refreshStyleSubmitRecordPage',
  EMIT_REFRESH_PELMO_DNA_VOTE_PAGE: 'refreshPelMoDnaVotePage',
  ART_PRODUCT_PAY_SUCCESS: 'artPayResultSuccess',
  ACTION_SAVE_HOUSE_PROPERTY: 'action_save_house_property',
  ACTION_ACTIVITY_PAUSE: 'action_activity_pause',
} as const;
