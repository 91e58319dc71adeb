import { chooseHouse, type HouseInfo, type Id } from '@/component/common/house/HouseInfo';
import { listOf } from '@/services';
import type { CoreOperationAreaInfo, CornerMarker } from './CoreOperationAreaInfo';
import type { FeedCardRecord, FeedListIndex, FeedMessage } from './FeedMessage';

/** The house of that id, else the first one; nothing without houses. */
export const getHouseInfo = (houseList: HouseInfo[], customerHouseId?: Id): HouseInfo | undefined =>
  chooseHouse(houseList, 'customerHouseId', customerHouseId);

/** The feed list behind a category tab. The tab of the partner shops, the second one, has none. */
export const actualIndex = (tabIndex: number, isThird: boolean): FeedListIndex =>
  (isThird ? Math.max(tabIndex - 1, 0) : tabIndex) as FeedListIndex;

/** The pushed messages that the feed lacks, each once. */
export function newMessages(pushed: FeedMessage[], feed: FeedMessage[]): FeedMessage[] {
  const known = new Set(feed.map(({ messageNum }) => messageNum));
  return pushed.filter(({ messageNum }) => {
    if (messageNum == null) return true;
    const isNew = !known.has(messageNum);
    known.add(messageNum);
    return isNew;
  });
}

function contentOf(listIndex: number, message: FeedMessage): Partial<FeedCardRecord> {
  const { title, content, subContent, praiseCount, name, praise, favoriteNum } = message;
  const type = message.cardType ?? message.type ?? undefined;
  const images = listOf(listIndex === 2 ? message.headImageList : message.imgList);
  switch (listIndex) {
    case 1:
    case 3:
      return { content: title, subContent, images, type, messageNum: praiseCount };
    case 2:
      return { content: name, subContent: praise, images, type: 1, messageNum: favoriteNum };
    default:
      return { title, content, subContent, images, type };
  }
}

/** Adapts a message to its card; each feed list names its fields differently. */
export function homeMessageDataAdaptor(listIndex: number, message: FeedMessage): FeedCardRecord {
  const { pushTime, openUrl, messageNum, hasRead, isBanner } = message;
  const own = contentOf(listIndex, message);
  return {
    data: pushTime,
    openUrl,
    messageNum,
    hasRead,
    isBanner,
    telNum: '',
    storeInfo: {},
    images: [],
    ...own,
    title: own.title ?? '',
    content: own.content ?? '',
    subContent: own.subContent ?? '',
  };
}

export interface CoreButton {
  copywriting: string;
  openUrl?: string;
}

/** The buttons under the core operation area, the main one last. */
export function actionInfoToActionArray(props: {
  coreOperationAreaInfo?: CoreOperationAreaInfo | '' | null;
}): { actionType?: number; buttons: CoreButton[] } {
  const area: CoreOperationAreaInfo = props.coreOperationAreaInfo || {};
  const action = area.actionInfo ?? {};
  const buttons = [
    { copywriting: action.subButtonCopywriting, openUrl: action.subButtonOpenUrl },
    { copywriting: action.buttonCopywriting, openUrl: action.buttonOpenUrl },
  ];
  return {
    actionType: action.actionType,
    buttons: buttons.flatMap(({ copywriting, openUrl }) => (copywriting ? { copywriting, openUrl } : [])),
  };
}

type Corners = Partial<Record<CornerMarker['location'], CornerMarker>>;

/** The markers by their corner; of two for one corner the later counts. */
export const cornerMarkersToCornerMarkersObj = (markers: CornerMarker[] = []): Corners =>
  Object.fromEntries(markers.map((marker) => [marker.location, marker]));

/** Whether the home feed itself does what the link names, in place of opening a page. */
export const judgeOpenUrlIsPushOrAction = (url: string): boolean => url.startsWith('action');

/** Puts the order's house in front, in the list itself. */
export function houseListSorting(houseList: HouseInfo[], orderId: Id): HouseInfo[] {
  const place = houseList.findIndex((house) => house.orderId === orderId);
  if (place > 0) houseList.unshift(...houseList.splice(place, 1));
  return houseList;
}
