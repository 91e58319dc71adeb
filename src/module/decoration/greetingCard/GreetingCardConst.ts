/**
 * Record types sent with a card's save or share, and the date that the phone entry prints.
 */
export const GreetingCardConst = {
  recordType_local: 1,
  recordType_wechat: 2,
  recordType_friend_circle: 3,
  winner_date: '12月26号',
};
