/*
 * Builds the promotional and survey cards of the home's feed as notices with an id, a time and
 * full addresses. The campaigns do not depend on the order, while a survey needs an order that has
 * reached the stage at which it is asked. Both kinds pass through toNotice, so the feed can turn
 * them into cards just like an order's messages.
 */
import { daysAgo } from '../dates';
import type { Order } from '../order/orders';
import { reachedAt, type Stage } from '../order/stages';
import type { World } from '../World';

type Card = [title: string, content: string, subContent: string, picture: string, link: string];

const running = ({ url }: World): Card[] => [
  [
    '装修报价',
    '装修要花多少钱？',
    '填好面积和户型，10秒算出你家的预算',
    'room/cream-kitchen',
    'decoration/DecorationQuotePage',
  ],
  [
    '邀请有奖',
    '邀请好友，拆现金红包',
    '好友支付定金，你就有3次抽奖机会',
    'site/paid',
    'decoration/InviteRewardPage',
  ],
  [
    '设计投票',
    '选出你心中的最佳设计',
    '为喜欢的作品投一票，还有机会赢好礼',
    'room/luxury-living',
    'user/PelmoDnaVotePage',
  ],
  [
    '趣味测试',
    '家庭地位大比拼',
    '四道题，测出你在家里的角色',
    'room/retro-living',
    'decoration/ColorAnalysisPage',
  ],
  [
    '艺术贺卡',
    '给最爱的人制作一份贺卡',
    '分享祝福，将580元艺术画带回家',
    'painting/6103',
    'decoration/MainCustomCardPage',
  ],
  [
    '同城活动',
    '你所在城市的装修优惠',
    '到店礼遇和签约优惠都在这里',
    'room/modern-living',
    'decoration/MarketingActivityPage',
  ],
  [
    'Kel心公益',
    '给每个孩子一间温暖的房间',
    '“事实孤儿”房屋改造项目邀你参与',
    'room/nordic-kids',
    `decoration/CharityProjectPage?title=梦想小屋&webUrl=${url}/site/charity`,
  ],
];

/** The stage at which the customer is asked, by the questionnaire's id. */
const surveyStages: [number, Stage, string][] = [
  [1, 'signed', '说说你对我们服务的看法'],
  [2, 'finished', '新家住得还习惯吗？'],
];

const toNotice = ([title, content, subContent, picture, link]: Card, msgId: number, at: number) => ({
  msgId,
  title,
  content,
  subContent,
  picture: `picture://${picture}`,
  openUrl: `rn://${link}`,
  at,
});

/**
 * A stage that was not reached has no time and gives no card. The id contains the order's, so
 * surveys of different orders stay apart: order 10014210 with survey 2 gives 10014210000 + 950 + 2
 * = 10014210952.
 */
const surveysOf = (order: Order) =>
  surveyStages.flatMap(([id, stage, content]) => {
    const at = reachedAt(order, stage);
    const link = `decoration/QuestionSurveyPage?orderId=${order.orderId}&investigateId=${id}`;
    const card: Card = ['问卷调研', content, '只需1分钟，完成有机会得到小礼物', 'face/adviser', link];
    return at ? toNotice(card, order.orderId * 1000 + 950 + id, at) : [];
  });

/** No page of the client opens these; the service promotes them in the feed. */
export const campaignCards = (world: World, order?: Order) => [
  ...running(world).map((card, index) => toNotice(card, 9200 + index, daysAgo(3 + index, 10))),
  ...(order ? surveysOf(order) : []),
];
