import { endpoints } from '@/services';

export const DemandUrlConst = endpoints({
  GET_PRODUCT_BOARD: '/homeCard/getProductBoard',
  QUERY_BUILDING_HOUSE_INFO_BY_ORDER_NUM: '/productprogram/queryBuildingHouseInfoByOrderNum',
  QUERY_DNA_DETAIL: '/homeCard/getDnaDetailById',
  GET_HOUSE_INFO_BY_LAYOUT_ID: '/homeCard/getHouseInfoByLayoutId',
  QUERY_STYLE_COLOR_LABEL: '/designDemand/queryStyleColorLabel',
  QUERY_ALL_QUESTIONS_LABELS: '/designDemand/queryAllQuestionsLabels',
  QUERY_USAGE_LABELS: '/designDemand/queryUsageLabels',
  QUERY_LIVE_LABELS: '/designDemand/queryLiveLabels',
  COMMIT_DESIGN_DEMAND_V3: '/personalneed/commitDesignDemandV3',
  SEND_TOUSER_AFFIRM: '/designDemand/sendToUserAffirm',
  GET_DNA_LIST_SORT_RULE: '/dna/getDnaListSortRule',
  QUERY_ROOM_BACKGROUND_IMAGE: '/designDemand/queryRoomBackgroundImage',
  QUERY_USER_DNA_COLLECT_LIST: '/dna/queryUserDnaCollectList',
  QUERY_USER_DNA_COLLECT_STATUS_LIST: '/dna/queryUserDnaCollectStatusList',
  SUPPLYDATUM: '/designDemand/supplyDatum',
  QUERY_ORDER_GROUP_BOOKING_BY_ORDERID: '/groupBooking/queryOrderGroupBookingByOrderId',
  QUERY_STORE_INFO: '/store/queryStoreListByToken',
});

export const DemandRecordUrlConst = endpoints({
  QUERY_DESIGN_DEMAND_INFO_V3: '/designDemand/queryDesignDemandInfoV3',
  QUERY_ORDER_SUBMIT_DESIGN_DEMAND_NOW_STATUS: '/designDemand/queryOrderSubmitDesignDemandNowStatus',
  UPDATE_AND_COMMIT_CONFIRMED_DESIGN_DEMAND: '/personalneed/updateAndCommitConfirmedDesignDemand',
});
