import type { FeedMessage, StoreInfo } from '../model/FeedMessage';
import { homeMessageDataAdaptor } from '../model/homeAdaptors';
import { type FeedCardProps, SHOP } from './FeedCard';

export interface FeedRow {
  key: string;
  /** What the service sent. */
  source: FeedMessage | StoreInfo;
  card: FeedCardProps;
}

/** The rows of a feed list. A card keeps its key when others come in before it. */
export function messageRows(messages: FeedMessage[], listIndex: number): FeedRow[] {
  const counts = new Map<unknown, number>();
  return messages.map((message) => {
    const { data: date, ...card } = homeMessageDataAdaptor(listIndex, message);
    const { animation, messageNum } = message;
    // The service may send one twice, on two pages, or none of them with a number.
    const count = (counts.get(messageNum) ?? 0) + 1;
    counts.set(messageNum, count);
    return {
      key: `${messageNum}-${count}`,
      source: message,
      card: { ...card, date, animation, cardCategory: listIndex },
    };
  });
}

export const shopRows = (shops: StoreInfo[]): FeedRow[] =>
  shops.map((shop) => ({
    key: String(shop.storeId),
    source: shop,
    card: {
      cardCategory: SHOP,
      content: shop.storeName,
      subContent: shop.storeAddress,
      storeInfo: { storeId: shop.storeId, phoneNum: shop.storeManager?.mobile },
    },
  }));
