/** Actions that links from the service name for the home feed itself, and its storage keys. */
export const CustomAction = {
  PAY_DEPOSIT: 'action://payDeposit',
  DESIGN_DEMAND_URGED: 'action://designDemandUrged',
  DELIVERY_DEPOSIT_URGED: 'action://deliveryDepositUrged',
  FEEDBACK_PROBLEM: 'action://feedbackProblem',
  PASS_ACCEPTANCE: 'action://passAcceptance',

  HOME_HOUSE_INFO: 'homeHouseInfo',
  HOME_CORE_OPERATION_AREA_INFO: 'homeCoreOperationAreaInfo',
  HOME_FEED_MESSAGE: 'homeFeedMessage',
  HOME_DEMO_VISIBLE: 'homeDemoVisible',

  // Web pages that are opened with the log-in token.
  WEB_STYLE_SUBMIT_DETAIL_PAGE: 'WebStyleSubmitDetailPage',
  WEB_REQUEST_DETAIL_PAGE: 'WebRequestDetailPage',
} as const;
