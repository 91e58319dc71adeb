import { endpoints } from './endpoints';

/** The personal centre's addresses. */
export const URLConst = endpoints({
  USER_CENTER_URL: '/personalCenter/queryPersonalCenter',
  USER_HOUSE_LIST_URL: '/personalCenter/queryUserOrderIdList',
  USER_ORDER_DELIVER_URL: '/personalCenter/queryOrderDeliverAndOrderSaleType',
  USER_ORDER_MARK: '/personalCenter/queryPersonalCenterCornerMark',
  MAll_HOME_URL: '/DovraMall/queryArtMall',
  USER_MAINTAIN_INFO: '/maintain/getMaintainUserInfo',
  QUERY_USER_MEMBER_INFO: '/account/queryUserMemberInfo',
  MESSAGE_BOX_UNREAD_MESSAGE: '/messageBox/queryUnReadMessageCountByMessageGroupId',
  MESSAGE_BOX_READ_MESSAGE: '/messageBox/readMessageByMessageId',
  MESSAGE_BOX_READ_ALL_MESSAGE: '/messageBox/readAllMessage',
  GET_YOU_ZAN_USER_ID: '/account/getYouzanOpenUserId',
});
