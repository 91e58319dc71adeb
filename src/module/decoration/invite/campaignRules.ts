export const newUserRules = [
  '新用户通过邀请页面使用手机号注册，并下载Kelvra生活APP',
  '新用户注册即可领取新人大礼包，100%中奖，可在Tavora中使用',
  '新用户与老用户的Tavora订单不能为同一房产地址，否则邀请无效',
];

const [register, giftPack, otherProperty] = newUserRules;

/** The invitation page and the rules page show the same text in layouts of their own. */
export const campaignRules = {
  earning: {
    lead: '点击邀请好友按钮分享页面，邀请新用户加入Kelvra生活',
    rules: [
      register,
      '每位受邀新用户首次支付定金后，您可获得3次现金红包抽奖机会，最低3000元，最高10000元，100%中奖',
      '可邀请多位新用户，多邀多得',
      giftPack,
      otherProperty,
    ],
  },
  withdrawal: [
    '受邀新用户签订Tavora合同后，现金奖励即可提取；若该Tavora订单取消，则不可提取。',
    '如有疑问，请咨询在线客服。',
  ],
  users: [
    '老用户：已有Tavora或Kel商城订单的用户。',
    '新用户：从未支付过Tavora订单，且与邀请人不是同一房产的用户。',
    '每位新用户只能参与一次邀请。同一账号、手机号、设备或其他可认定为同一人的情形，均视为同一用户。',
    '以不正当手段参与活动的，将被取消奖励，已领取的奖励须退还。',
  ],
  closing: '在法律允许的范围内，Kelvra生活保留对本活动的最终解释权。如有其他疑问，请咨询在线客服。',
};
