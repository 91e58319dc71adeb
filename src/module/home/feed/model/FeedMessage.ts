/** A card of the feed as the service sends it; each list fills other fields. */
export interface FeedMessage {
  messageNum?: number;
  pushTime?: string;
  openUrl?: string;
  hasRead?: boolean;
  isBanner?: boolean;
  type?: number | null;
  title?: string;
  content?: string;
  subContent?: string;
  imgList?: string[] | null;
  cardType?: number | null;
  praiseCount?: number;
  /** These four belong to designers. */
  name?: string;
  praise?: string;
  headImageList?: string[] | null;
  favoriteNum?: number;
  /** The card slides in: it is the first of those that a push brought. */
  animation?: boolean;
}

/** "家装精选", "每日精选", "大咖设计" and "交付案例", in this order. */
export type FeedLists = readonly [FeedMessage[], FeedMessage[], FeedMessage[], FeedMessage[]];
export type FeedListIndex = 0 | 1 | 2 | 3;

/** What a card shows, from whichever list it comes. */
export interface FeedCardRecord {
  /** When it was sent. */
  data?: string;
  openUrl?: string;
  messageNum?: number;
  title: string;
  content: string;
  subContent: string;
  images: string[];
  /** How the pictures lie. */
  type?: number;
  hasRead?: boolean;
  isBanner?: boolean;
  telNum: string;
  storeInfo: { storeId?: number; phoneNum?: string };
}

/** A partner's shop. */
export interface StoreInfo {
  storeId: number;
  storeName: string;
  storeAddress: string;
  storeManager?: { mobile?: string };
}

export interface DemoButton {
  buttonName: string;
  icon: string;
  buttonUrl: string;
}
