/*
 * Builds the large card of the home from the order's stage. cardOf picks a compact description:
 * the visitor's card without an order, the paid card while the checklist awaits confirmation,
 * otherwise the stage's entry in cards. coreCard then spreads that description over the fields of
 * the response and fills the gaps with defaults. Nothing here changes the order; the buttons
 * merely carry addresses of pages or actions for the client.
 */
import { awaitsReview } from '../acceptance/reviews';
import type { House } from '../house/houses';
import { listed } from '../house/houseViews';
import { DEPOSIT, type Order } from '../order/orders';
import { dues } from '../order/payments';
import { finalPriceOf } from '../order/price';
import type { Stage } from '../order/stages';
import { awaitsConfirmation } from '../order/whole/moves';
import { posterAddress } from '../pictures/address';
import { designedFor } from '../solution/orderSolution';
import { styleOf } from '../solution/styles';
import { offeredVersion } from '../solution/Version';
import { coverOf } from '../solution/views/pictures';
import type { World } from '../World';

interface Button {
  text: string;
  url: string;
}

/**
 * The kind decides which optional fields are filled: the cards of kind 1 have only a picture,
 * those of kind 4 a title, a video entry and sub-items. coreCard lays these fields over its
 * defaults.
 */
interface Content {
  /** 1 picture, 2 text and picture, 3 solution, 4 sub-items */
  contentType: 1 | 2 | 3 | 4;
  title?: string;
  subTitle?: string;
  pictureUrl?: string;
  pictureOpenUrl?: string;
  cornerMarkers?: {
    location: 'leftTop' | 'rightTop' | 'leftBottom' | 'rightBottom';
    copywriting?: string;
    backgroundColor?: string;
    copywritingColor?: string;
  }[];
  subItems?: { copywriting: string; buttonCopywriting: string; openUrl: string }[];
  videoInfo?: { icon: string; copywriting: string; openUrl: string };
}

interface Card {
  heading: [string, string];
  content: Content;
  /** The main button stands last. */
  buttons: Button[];
  /** 3 gives the main button more room than the other. */
  actionType?: number;
  /**
   * Sent as popuCopywriting, which is an empty text for a card without a tip.
   */
  tip?: string;
}

const page = (route: RouteNames['decoration'], order?: Order) =>
  `rn://decoration/${route}?localFrom=home${order ? `&orderId=${order.orderId}` : ''}`;

const schemeList = (order: Order) => `${page('DNACaseList', order)}&customerHouseId=${order.customerHouseId}`;

const video = {
  icon: 'picture://icon/video',
  copywriting: '了解我们',
  openUrl: 'rn://decoration/UserStoryPage',
};

const addHouse = {
  copywriting: '登记我的房产',
  buttonCopywriting: '去添加',
  openUrl: page('PerfectApartmentPage'),
};
/**
 * Takes the place of addHouse for a visitor who is not signed in.
 */
const logIn = { copywriting: '登录后登记房产', buttonCopywriting: '去登录', openUrl: 'native://user/login' };

const visitorCard = (isSignedIn: boolean): Card => ({
  heading: ['Tavora', '全屋装修一站到家'],
  content: {
    contentType: 4,
    title: '打造您的理想新家',
    videoInfo: video,
    subItems: [
      { copywriting: '五步装好新家', buttonCopywriting: '服务流程', openUrl: page('ServiceProcessPage') },
      isSignedIn ? addHouse : logIn,
    ],
  },
  buttons: [],
});

/** The ordered solution, else the designer's first. */
function shownSolution(world: World, order: Order) {
  // An ordered solution shows the order's final price, not the one that a version offers, and 0 as
  // long as no final price is known.
  const { solution } = order;
  if (solution) return { ...solution, price: finalPriceOf(order) ?? 0, cover: coverOf(world, solution) };
  // Takes the first design and reads its name and style, so an order without a chosen solution
  // needs at least one design by the time its card shows one.
  const [designed] = designedFor(world, order);
  const version = offeredVersion(designed);
  return { ...version, name: designed.name, styleId: designed.style.id, cover: coverOf(world, version) };
}

/** A new design carries no mark: the client highlights it by itself. */
function solutionContent(world: World, order: Order, mark?: string): Content {
  const { name, styleId, price, cover } = shownSolution(world, order);
  // One marker for each corner. A price of 128000 reads ¥128,000, and an absent mark leaves a
  // marker without text, which the filter below drops so that no empty coloured label is sent.
  const corners: Content['cornerMarkers'] = [
    { location: 'leftTop', copywriting: styleOf(styleId).name },
    { location: 'rightTop', copywriting: mark, backgroundColor: '#FFA940', copywritingColor: '#FFFFFF' },
    { location: 'leftBottom', copywriting: name },
    { location: 'rightBottom', copywriting: `¥${price.toLocaleString('zh-CN')}` },
  ];
  return {
    contentType: 3,
    pictureUrl: cover,
    pictureOpenUrl: page('MyPlanRecordPage', order),
    cornerMarkers: corners.filter(({ copywriting }) => copywriting),
  };
}

/** Only the page of a version offers to sign; that of the order offers to pay. */
function signingPage(world: World, order: Order) {
  // Uses the same choice as the picture on the card, so the page that opens shows the solution and
  // version the customer has just seen.
  const { solutionId, versionId } = shownSolution(world, order);
  return `${page('SolutionDetailPage', order)}&programId=${solutionId}&solutionVersionId=${versionId}&dataType=solution`;
}

/**
 * Typed by Stage, so a new stage does not compile until it has a card here. Each entry is a
 * function because texts, links and prices depend on the order at the time of the request; entries
 * that need no world leave it out.
 */
const cards: Record<Stage, (order: Order, world: World) => Card> = {
  created: (order) => ({
    heading: ['意向阶段', '待交定金'],
    content: {
      contentType: 4,
      title: '同户型的家，这样装',
      videoInfo: video,
      subItems: [
        { copywriting: '挑一个喜欢的风格', buttonCopywriting: '逛方案', openUrl: schemeList(order) },
        {
          copywriting: '看看服务流程',
          buttonCopywriting: '五步到家',
          openUrl: page('ServiceProcessPage', order),
        },
      ],
    },
    buttons: [{ text: '交定金', url: 'action://payDeposit' }],
    tip: '定金随时可退',
  }),
  // With two buttons the first becomes the secondary one: 逛方案 stands aside and 交定金 is the main
  // button.
  interested: (order) => ({
    heading: ['意向阶段', '顾问已为您服务'],
    content: {
      contentType: 1,
      pictureUrl: posterAddress(
        'poster',
        'modern-living',
        '交定金，锁定设计师',
        `定金${DEPOSIT}元，随时可退`,
      ),
    },
    buttons: [
      { text: '逛方案', url: schemeList(order) },
      { text: '交定金', url: 'action://payDeposit' },
    ],
  }),
  // The deposit can be paid in parts, so the heading asks for the rest while depositMoneyLeft is
  // above zero.
  deposited: (order, world) => ({
    heading: ['设计阶段', dues(world, order).depositMoneyLeft ? '定金待补足' : '定金已支付'],
    content: {
      contentType: 2,
      title: '告诉设计师，您想住进怎样的家',
      subTitle: '三步填好设计需求，大约需要5分钟',
      pictureUrl: posterAddress('poster', 'site-design', '三步提交设计需求', '家庭成员#喜好风格#生活习惯'),
    },
    buttons: [{ text: '提交设计需求', url: page('SubmitDemandGuidePage', order) }],
  }),
  designing: (order) => ({
    heading: ['设计阶段', '设计师正在出图'],
    content: {
      contentType: 2,
      title: '您的专属方案正在设计中',
      subTitle: '平面布局已完成，正在绘制效果图',
      pictureUrl: 'picture://site/design',
    },
    buttons: [
      { text: '查看需求', url: page('StyleSubmitRecordPage', order) },
      { text: '催一催', url: 'action://designDemandUrged' },
    ],
  }),
  // Passes no mark, unlike the later stages that show the solution, so this card has three corner
  // markers instead of four.
  designed: (order, world) => ({
    heading: ['设计阶段', '方案已完成'],
    content: solutionContent(world, order),
    buttons: [{ text: '查看方案', url: page('MyPlanRecordPage', order) }],
  }),
  unsigned: (order, world) => ({
    heading: ['签约阶段', '方案已确认，待签约'],
    content: solutionContent(world, order, '待签约'),
    buttons: [
      { text: '调整方案', url: page('MyPlanRecordPage', order) },
      { text: '去签约', url: signingPage(world, order) },
    ],
    actionType: 3,
  }),
  signing: (order, world) => ({
    heading: ['签约阶段', '合同已生成，待付款'],
    content: solutionContent(world, order, '待付款'),
    buttons: [
      { text: '查看合同', url: page('MyEContractPage', order) },
      { text: '去支付', url: page('OptPayOrderPage', order) },
    ],
    actionType: 3,
  }),
  // Shown only while nothing awaits confirmation; once awaitsConfirmation holds, cardOf puts
  // paidCard in its place.
  signed: (order, world) => ({
    heading: ['签约阶段', '签约成功，待付款'],
    content: solutionContent(world, order, '已签约'),
    buttons: [{ text: '去支付', url: page('OptPayOrderPage', order) }],
  }),
  scheduled: (order) => ({
    heading: ['交付阶段', '开工准备中'],
    content: {
      contentType: 2,
      title: '万事俱备，请您确认开工',
      subTitle: '材料与施工队已锁定，确认后即可进场',
      pictureUrl: 'picture://site/schedule',
    },
    buttons: [
      { text: '催交付计划', url: 'action://deliveryDepositUrged' },
      { text: '确认开工', url: page('WholeDetailedListPage', order) },
    ],
  }),
  building: (order) => ({
    heading: ['交付阶段', '硬装施工中'],
    content: { contentType: 1, pictureUrl: 'picture://site/building' },
    buttons: [{ text: '查看施工进度', url: page('HardProgressPage', order) }],
  }),
  furnishing: (order) => ({
    heading: ['交付阶段', '软装配送中'],
    content: { contentType: 1, pictureUrl: 'picture://site/furniture' },
    buttons: [{ text: '查看配送进度', url: page('SoftProgressPage', order) }],
  }),
  checking: () => ({
    heading: ['验收阶段', '新家已完工'],
    content: {
      contentType: 2,
      title: '您的新家已全部完工，邀请您验收',
      subTitle: '请对照方案逐项检查，有问题马上处理',
      pictureUrl: 'picture://site/check',
    },
    buttons: [
      { text: '反馈问题', url: 'action://feedbackProblem' },
      { text: '验收通过', url: 'action://passAcceptance' },
    ],
    actionType: 3,
  }),
  // Has no buttons, since the sub-items carry the links. The second one asks for a review as long
  // as one is awaited and then invites the customer to show the home.
  finished: (order, world) => ({
    heading: ['售后阶段', '欢迎回家'],
    content: {
      contentType: 4,
      title: '新家生活，我们一直都在',
      videoInfo: video,
      subItems: [
        { copywriting: '家里有小问题？', buttonCopywriting: '极速报修', openUrl: page('RepairPage', order) },
        awaitsReview(world, order)
          ? {
              copywriting: '这次装修满意吗？',
              buttonCopywriting: '服务点评',
              openUrl: `${page('CommentPage', order)}&urlType=rn`,
            }
          : {
              copywriting: '晒晒您的新家',
              buttonCopywriting: '去晒家',
              openUrl: 'rn://life/PublishHome?localFrom=home',
            },
      ],
    },
    buttons: [],
  }),
  cancelled: () => ({
    heading: ['已取消', '期待再次为您服务'],
    content: { contentType: 2, title: '订单已取消', subTitle: '已付款项将在3个工作日内原路退回' },
    buttons: [{ text: '联系客服', url: 'native://ServiceChat' }],
  }),
};

/** Opened as from the decoration home, the checklist closes once it is confirmed. */
const confirmingPage = ({ orderId }: Order) =>
  `rn://decoration/WholeDetailedListPage?localFrom=HomePage&orderId=${orderId}&isNeedConfirm=true`;

/**
 * Takes its arguments in the same order as the entries of cards, so that cardOf can call either
 * one alike.
 */
const paidCard = (order: Order, world: World): Card => ({
  heading: ['签约阶段', '款项已付清，待确认清单'],
  content: solutionContent(world, order, '待确认'),
  buttons: [
    { text: '查看合同', url: page('MyEContractPage', order) },
    { text: '确认清单', url: confirmingPage(order) },
  ],
  actionType: 3,
});

function cardOf(world: World, order: Order | undefined, isSignedIn: boolean): Card {
  if (!order) return visitorCard(isSignedIn);
  // The confirmation is tested before the stage, because it is not a stage of its own: the order
  // keeps its stage while this card replaces the usual one.
  return (awaitsConfirmation(world, order) ? paidCard : cards[order.stage])(order, world);
}

/** The large card on top of the home: where the order stands and what the customer can do next. */
export function coreCard(
  world: World,
  house: House | undefined,
  order: Order | undefined,
  isSignedIn: boolean,
) {
  const { heading, content, buttons, actionType, tip } = cardOf(world, order, isSignedIn);
  // The last button is the main one and the first of several the secondary one. A card without
  // buttons leaves both undefined and they are sent as empty texts; of three buttons the middle
  // one would be lost.
  const main = buttons[buttons.length - 1];
  const other = buttons.length > 1 ? buttons[0] : undefined;
  // Stays undefined without a house. Testing it also tells the compiler that house exists where
  // its id is read below, which works only while this is a const and house is not reassigned.
  const needsCompletion = house && listed(world, house).needComplete;
  // The content is spread after the defaults, so a solution's markers replace the empty list while
  // a card without markers or sub-items still sends empty lists.
  return {
    headInfo: {
      copywritingLeft: { leftFirst: heading[0], leftSecond: heading[1] },
      copywritingMiddle: needsCompletion
        ? {
            icon: 'picture://icon/house',
            copywriting: '完善房产',
            openUrl: `${page('PerfectApartmentPage')}&customerHouseId=${house.customerHouseId}`,
          }
        : { icon: '', copywriting: '', openUrl: '' },
      copywritingRight: order
        ? { copywriting: '装修进度', openUrl: page('HomePage') }
        : { copywriting: '服务流程', openUrl: page('ServiceProcessPage') },
    },
    contentInfo: {
      titleStyle: 1,
      pictureWidth: 590,
      pictureHeight: 340,
      cornerMarkers: [],
      subItems: [],
      ...content,
    },
    actionInfo: {
      actionType: actionType ?? 1,
      buttonCopywriting: main?.text ?? '',
      buttonOpenUrl: main?.url ?? '',
      subButtonCopywriting: other?.text ?? '',
      subButtonOpenUrl: other?.url ?? '',
      popuCopywriting: tip ?? '',
    },
  };
}
