/*
 * Keeps the personal demands that users submit for their orders, at most one per order, and offers
 * style samples to inspire them. Demands and the draw counter live in parts of the world, so the
 * handlers share them between calls. A page can ask whether a demand is still open, commit it
 * once, then read it back.
 */
import type { PersonalDemand } from '@/module/decoration/dnaCase/api/PersonalNeedService';
import { Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { listOf } from '../solution/requests';
import { styles } from '../solution/styles';
import { worldPart } from '../World';

const tagList = [
  '新婚小家',
  '有宝宝',
  '三代同堂',
  '养宠物',
  '居家办公',
  '爱下厨',
  '超强收纳',
  '喜欢聚会',
  '智能家居',
];

/**
 * Keyed by order id. One order starts with a demand, so reading back and the refusal of a second
 * commit can be tried at once.
 */
const demands = worldPart(
  () =>
    new Map<number, Required<PersonalDemand>>([
      [
        10013633,
        {
          userTags: ['有宝宝', '居家办公', '超强收纳'],
          hardQuality: '品质型',
          budget: '20-30万',
          remark: '希望客厅留出孩子玩耍的地方，书房能临时住人。',
          artisticList: [{ artistic: styles[1].name }, { artistic: styles[3].name }],
        },
      ],
    ]),
);

/** Counts the draws, so that each one shows other samples. */
const draws = worldPart(() => ({ count: 0 }));

export const personalNeedHandlers: Handlers = {
  '/personalneed/queryPersonalTagList': () => ({ tagList }),
  '/personalneed/randomQueryDna': (_, { world }) => {
    // Draws start at 0, 4, 8 and so on, wrapping at the number of styles. The slice stops at the
    // end of the list, so a draw that starts in the last three styles is shorter than four.
    const first = (draws(world).count++ * 4) % styles.length;
    return {
      dnaList: styles.slice(first, first + 4).map(({ id, key, name }) => ({
        dnaId: id,
        name: `${name}之家`,
        artistic: name,
        headImgUrl: `picture://room/${key}-living`,
      })),
    };
  },
  '/personalneed/checkUserDemond': ({ orderId }, call) =>
    !demands(call.world).has(askedOrder(call, orderId).orderId),
  '/personalneed/commitDesignDemand': (body, call) => {
    const { orderId } = askedOrder(call, body.orderId);
    if (demands(call.world).has(orderId)) throw new Refusal('您已提交过个性化需求');
    // Tags that are not an array are stored as an empty list.
    demands(call.world).set(orderId, {
      userTags: Array.isArray(body.userTags) ? body.userTags.map(text) : [],
      hardQuality: text(body.hardQuality),
      budget: text(body.budget),
      remark: text(body.remark),
      artisticList: listOf(body.artisticList).map(({ artistic }) => ({ artistic: text(artistic) })),
    });
    return true;
  },
  '/personalneed/queryDesignDemond': ({ orderId }, call) => {
    const demand = demands(call.world).get(askedOrder(call, orderId).orderId);
    if (!demand) throw new Refusal('您还没有提交个性化需求');
    return demand;
  },
};
