/*
 * Derives a user's messages from the history and remarks of the orders they share, so the messages
 * themselves are not stored. noticesOf makes those of one order and messageBox merges them over
 * the orders. Only the read marks are kept, per world and user, as a set of message ids. These ids
 * depend on positions in history and remarks, so both lists must grow only at the end, or old
 * marks would point to other messages.
 */
import type { User } from '../account/people';
import { isShared } from '../family/families';
import { type Order, orders } from '../order/orders';
import type { Stage } from '../order/stages';
import { styles } from '../solution/styles';
import { type World, worldPart } from '../World';

interface NoticeText {
  title: string;
  content: string;
  subContent: string;
  picture: string;
  /**
   * In texts this has no query of its own, because noticesOf appends one that starts with a
   * question mark.
   */
  openUrl: string;
}

export interface Notice extends NoticeText {
  /**
   * Worked out as order id * 1000 plus a position, so it stays the same from one call to the next.
   */
  msgId: number;
  orderId: number;
  at: number;
}

/**
 * Callers give the picture's path without its scheme, which is added here.
 */
const row = (
  title: string,
  content: string,
  subContent: string,
  picture: string,
  openUrl: string,
): NoticeText => ({
  title,
  content,
  subContent,
  picture: `picture://${picture}`,
  openUrl,
});

/** What the customer is told when an order reaches a stage. */
const texts: Record<Stage, NoticeText> = {
  created: row(
    '房产已登记',
    '您的新家已登记，开启全屋装修之旅',
    '完善房产信息，可获得同户型方案推荐',
    'site/key',
    'rn://decoration/HousePropertyPage',
  ),
  interested: row(
    '专属顾问已就位',
    '置家顾问将介绍同小区的交付案例',
    '有任何问题，随时联系专属客服小Kel',
    'face/adviser',
    'rn://decoration/ServiceProcessPage',
  ),
  deposited: row(
    '定金已到账',
    '定金已支付，可以提交设计需求了',
    '告诉设计师您的家庭成员与喜好',
    'site/paid',
    'rn://decoration/SubmitDemandGuidePage',
  ),
  designing: row(
    '设计需求已提交',
    '设计师已接单，正在为您量身设计',
    '预计15天内完成，您可以随时催一催',
    'site/design',
    'rn://decoration/StyleSubmitRecordPage',
  ),
  designed: row(
    '设计方案已完成',
    '您的专属方案出炉啦，快来看看新家的样子',
    '效果图、选材清单与报价已同步',
    'room/nordic-living-34',
    'rn://decoration/MyPlanRecordPage',
  ),
  unsigned: row(
    '方案已确认',
    '请核对方案清单并签署服务合同',
    '签约前仍可调整软硬装选材',
    'site/contract',
    'rn://decoration/MyPlanRecordPage',
  ),
  signing: row(
    '合同已生成',
    '请查阅合同，付清合同款并确认清单',
    '电子合同与纸质合同具有同等法律效力',
    'site/contract',
    'rn://decoration/MyEContractPage',
  ),
  signed: row(
    '签约成功',
    '感谢您的信任，您的服务合同已生效',
    '每一笔款项都可以随时查看',
    'site/contract',
    'rn://decoration/PayRecordPage',
  ),
  scheduled: row(
    '开工时间已排定',
    '施工团队与材料已锁定，请留意开工通知',
    '开工当天可在线观看直播',
    'site/schedule',
    'rn://decoration/HardProgressPage',
  ),
  building: row(
    '新家开工大吉',
    '水电改造进行中，工长每天上传现场照片',
    '点击查看今日施工播报',
    'site/building',
    'rn://decoration/HardProgressPage',
  ),
  furnishing: row(
    '硬装完工，家具在路上',
    '硬装验收合格，软装家具已发货',
    '物流信息实时更新',
    'site/furniture',
    'rn://decoration/SoftProgressPage',
  ),
  checking: row(
    '新家待验收',
    '全部施工已完成，邀请您验收新家',
    '如有问题请直接反馈，我们马上处理',
    'site/check',
    'rn://decoration/HardProgressPage',
  ),
  finished: row(
    '欢迎回家',
    '验收通过，您的新家正式交付',
    '两年硬装质保、五年水电质保已生效',
    'room/cream-living-34',
    'rn://decoration/RepairPage',
  ),
  cancelled: row(
    '订单已取消',
    '您的订单已取消，期待再次为您服务',
    '已付款项将在3个工作日内原路退回',
    'site/key',
    'rn://decoration/OrderList',
  ),
};

interface Marks {
  read: Set<number>;
}

/**
 * Entries are made on demand by marksOf, so read this map through that function.
 */
const marks = worldPart<Map<number, Marks>>(() => new Map());

/**
 * Returns the stored object itself, so what callers add to its read set is kept. The first call
 * for a user creates the marks.
 */
export function marksOf(world: World, user: User): Marks {
  let own = marks(world).get(user.id);
  if (!own) {
    // noticesOf sorts newest first, so slice(1) leaves out the newest message, and an order with a
    // single message adds nothing. The loop covers all orders of the world, whether or not the
    // user shares them.
    own = { read: new Set() };
    // In a fresh world the user has already seen all but the newest message of each order.
    for (const order of orders(world)) for (const { msgId } of noticesOf(order).slice(1)) own.read.add(msgId);
    marks(world).set(user.id, own);
  }
  return own;
}

/** An order's messages, newest first: one for each stage that it reached, and what staff sent besides. */
export function noticesOf({ orderId, customerHouseId, history, remarks }: Order): Notice[] {
  // Starts the query, so whatever follows it must be joined with an ampersand, as customerHouseId
  // is below.
  const query = `?localFrom=home&orderId=${orderId}`;
  return (
    [
      ...history.map(({ stage, at }, index) => {
        const text = texts[stage];
        // For order 298 the stages get 298000, 298001 and so on. openUrl comes after the spread so
        // that the version with the query replaces the bare one.
        return { ...text, openUrl: text.openUrl + query, orderId, at, msgId: orderId * 1000 + index };
      }),
      ...remarks.map(({ title, content, at }, index) => {
        // Remarks have no picture of their own, so they go through the styles in turn, starting at
        // the third and wrapping round at the end.
        const picture = `room/${styles[(index + 2) % styles.length].key}-living`;
        const text = row(
          title,
          content,
          '',
          picture,
          `rn://decoration/DNACaseList${query}&customerHouseId=${customerHouseId}`,
        );
        // Remarks count from 500: the first of order 298 is 298500. Ids stay distinct as long as
        // an order has no more than 500 stages and 500 remarks.
        return { ...text, orderId, at, msgId: orderId * 1000 + 500 + index };
      }),
    ]
      // Of two stages that were reached at once, the later one stands first.
      .sort((a, b) => b.at - a.at || b.msgId - a.msgId)
  );
}

/** Everything in a person's message box, newest first. */
export function messageBox(world: World, user: User): Notice[] {
  // Each order's list is already sorted, but joining them mixes the times, so the whole is sorted
  // again. The sort is stable, so messages of one order with equal times keep the sequence that
  // noticesOf gave them.
  return orders(world)
    .filter((order) => isShared(world, user, order.ownerId))
    .flatMap(noticesOf)
    .sort((a, b) => b.at - a.at);
}
