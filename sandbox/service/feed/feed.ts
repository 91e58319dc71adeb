/*
 * Assembles the lists behind the home's feed tabs. Tabs 2, 3 and 4 show articles, designers and
 * delivered homes as they are stored, and any other number gives the mixed feed. That one turns
 * notices, checklists and campaigns into one card shape, sorts them with the editorial cards by
 * time, and only then formats the time and adds the read mark. The editorial cards are built once
 * when the module loads, so their dates stay put while the process runs.
 */
import type { User } from '../account/people';
import { checklistCards } from '../checklist/feedCards';
import { daysAgo, timeText } from '../dates';
import { deliveredCases } from '../designCase/cases';
import { designers } from '../designCase/designers';
import { articles } from '../life/articles';
import { marksOf, type Notice, noticesOf } from '../message/notices';
import type { Order } from '../order/orders';
import { canMove } from '../order/stages';
import { posterAddress } from '../pictures/address';
import { topics } from '../topic/topics';
import type { World } from '../World';
import { campaignCards } from './campaigns';

/**
 * These four numbers go to the client as cardType.
 */
const LARGE = 1;
const ROW = 2;
const SQUARE = 3;
const BANNER = 4;

const articleUrl = (articleId: number) => `rn://life/EssayDetailPage?localFrom=home&articleId=${articleId}`;
const caseUrl = (dnaId: number) => `native://decoration/dnaDetail?dnaId=${dnaId}`;

/**
 * Several pictures need a row. Single pictures alternate by position: index 0 is large, index 1
 * square, index 2 large again.
 */
const cardTypeOf = (pictures: string[], index: number) =>
  pictures.length > 1 ? ROW : index % 2 ? SQUARE : LARGE;

/**
 * Takes the raw time out of the card and sends a short text instead, so anything that sorts by
 * time must come first. From a text like 2030-05-04 09:30:00 the slice keeps 05-04 09:30.
 */
const timed = <Item extends { at: number; cardType: number }>({ at, ...item }: Item) => ({
  ...item,
  pushTime: timeText(at).slice(5, 16),
  isBanner: item.cardType === BANNER,
});

/**
 * Keeps the time as a number because the feed still sorts by it.
 */
const messageCard = ({
  msgId,
  title,
  content,
  subContent,
  picture,
  at,
  openUrl,
}: Omit<Notice, 'orderId'>) => ({
  messageNum: msgId,
  title,
  content,
  subContent,
  openUrl,
  at,
  imgList: [picture],
  cardType: SQUARE,
});

/** A message about an order as a card of the feed. */
export const feedCard = (notice: Notice) => timed(messageCard(notice));

/** What everybody sees: a campaign banner, articles and delivered homes. */
const editorial = [
  {
    messageNum: 9000,
    title: '',
    content: '',
    subContent: '',
    imgList: [posterAddress('banner', 'cream-living', '焕新装修季', '全屋整装限时礼遇，报名即送软装礼包')],
    cardType: BANNER,
    openUrl: 'rn://decoration/ActivityTemplatePage?id=1',
    at: daysAgo(0, 8),
  },
  ...articles.map(({ articleId, title, summary, pictures }, index) => ({
    messageNum: articleId,
    title: '装修灵感',
    content: title,
    subContent: summary,
    imgList: pictures,
    cardType: cardTypeOf(pictures, index),
    openUrl: articleUrl(articleId),
    at: daysAgo(index * 2, 9, (index * 13) % 60),
  })),
  ...topics.map(({ id, name, desc, headImage }, index) => ({
    messageNum: id,
    title: '专题推荐',
    content: name,
    subContent: desc,
    imgList: [headImage],
    cardType: SQUARE,
    openUrl: `rn://decoration/SpecialSubjectPage?id=${id}`,
    at: daysAgo(2 + index * 5, 12),
  })),
  {
    messageNum: 9100,
    title: '套餐体验',
    content: '自己搭一个家',
    subContent: '选好硬装和软装套餐，马上看到效果和总价',
    imgList: ['picture://room/nordic-living-41'],
    cardType: SQUARE,
    openUrl: 'rn://decoration/VisualSchemeChoosePage',
    at: daysAgo(3, 11),
  },
  {
    messageNum: 8801,
    title: '门店推荐',
    content: 'Kelvra锦里体验馆',
    subContent: '实景样板间，看得见摸得着的全屋方案',
    imgList: ['picture://room/luxury-entrance-8801'],
    cardType: SQUARE,
    openUrl: 'rn://decoration/StoreDetailPage?storeId=8801&tenantId=88',
    at: daysAgo(5, 12),
  },
  ...deliveredCases.map(({ dnaId, title, summary, pictures }, index) => ({
    messageNum: dnaId,
    title: '交付案例',
    content: title,
    subContent: summary,
    imgList: pictures.slice(0, index % 3 === 0 ? 3 : 1),
    cardType: index % 3 === 0 ? ROW : SQUARE,
    openUrl: caseUrl(dnaId),
    at: daysAgo(index * 2 + 1, 15, (index * 7) % 60),
  })),
];

/** Invites an owner who has paid the deposit and chosen nothing yet. */
const designChoiceCards = (order?: Order) =>
  order && !order.solution && canMove(order.stage, 'chooseSolution')
    ? [
        {
          messageNum: 8802,
          title: '全屋方案',
          content: '选择全屋设计方案',
          subContent: '先选整屋效果，每个房间还能自由搭配',
          imgList: ['picture://room/nordic-living-42'],
          cardType: SQUARE,
          openUrl: `rn://decoration/DecorateDesignPage?orderId=${order.orderId}&optType=0`,
          at: daysAgo(0, 7),
        },
      ]
    : [];

/** The four tabs of the home's feed, by the number that the client asks with. */
export function feed(tab: number, world: World, user: User | undefined, order: Order | undefined): object[] {
  // The cards of this tab and the next two carry no messageNum, time or read mark; those belong to
  // the mixed feed alone.
  if (tab === 2) {
    return articles.map(({ articleId, title, summary, pictures, praiseCount }, index) => ({
      title,
      subContent: summary,
      imgList: pictures,
      cardType: cardTypeOf(pictures, index),
      praiseCount,
      openUrl: articleUrl(articleId),
    }));
  }
  if (tab === 3) {
    return designers.map(({ designerId, name, praise, works, favoriteNum }) => ({
      name,
      praise,
      headImageList: works,
      favoriteNum,
      openUrl: `activity://#/designer?id=${designerId}`,
    }));
  }
  if (tab === 4) {
    // Every second home shows all its pictures in a row, starting with the second; the others show
    // their first picture large.
    return deliveredCases.map(({ dnaId, title, summary, pictures, praiseCount }, index) => ({
      title,
      subContent: summary,
      imgList: index % 2 ? pictures : pictures.slice(0, 1),
      cardType: index % 2 ? ROW : LARGE,
      praiseCount,
      openUrl: caseUrl(dnaId),
    }));
  }

  // Undefined for a visitor, for whom every card then counts as unread.
  const read = user && marksOf(world, user).read;
  // Takes the first notice as the newest, so it relies on noticesOf listing the latest first.
  // Without an order, or without notices, there is no newest one and the sorted cards stand alone.
  const [newest, ...older] = order ? noticesOf(order).map(messageCard) : [];
  const lists = order ? checklistCards(world, order).map(messageCard) : [];
  const campaigns = campaignCards(world, order).map(messageCard);
  // Spreading makes a new array, so sorting leaves the shared editorial list in its order. The
  // latest time comes first. The newest notice is kept out and put in front afterwards, since a
  // campaign or article with a later time would otherwise push it down.
  const others = [...older, ...lists, ...campaigns, ...designChoiceCards(order), ...editorial].sort(
    (a, b) => b.at - a.at,
  );
  // The order's last news stand first, whatever else is new.
  return (newest ? [newest, ...others] : others).map((item) => ({
    ...timed(item),
    hasRead: read?.has(item.messageNum) ?? false,
  }));
}
