/*
 * Describes the state and methods a page must offer so that the 2.0 operations can work on it from
 * outside. Every state field is optional, so the operations supply defaults or check before use.
 */
import type { ChangingPage } from '@/component/page';
import type { Id } from '@/services';
import type { DnaCaseItem } from '../../../designCase/DnaCaseItem';
import type { FilterOption } from '../../../designCase/library/filters';
import type { AnsweredQuestion } from '../StyleRecord';
import type { QuestionStep, RoomEntry, RoomGroup, RoomMark } from './DesignDemandV2Data';

export type StyleTab = 'all' | 'america' | 'now' | 'europe' | 'china';

export interface Board<Row = DnaCaseItem> {
  style?: Id;
  totalCount?: number;
  totalPage?: number;
  pageNo?: number;
  productList?: Row[];
}

export type StyleBoards = Partial<Record<StyleTab, Board>>;

interface V2State {
  showLoading?: boolean;
  showPreLoading?: boolean;
  /**
   * False while a board request runs and after a refused one.
   */
  allowRequest?: boolean;
  isNext?: boolean;

  selectHouseInfoId?: Id;
  isHasHouseInfo?: boolean;
  houseData?: object;
  houseTypeConfirm?: boolean;
  customerHouseId?: Id;

  pageData?: StyleBoards;
  styleList?: (FilterOption & { label?: StyleTab })[];
  /** In rows of two. */
  productBoard?: Board<DnaCaseItem[]>;
  selectedProduct?: DnaCaseItem;

  questionList?: QuestionStep['questionList'];
  questionAnwserList?: AnsweredQuestion[];
  /**
   * Holds only the marks listed for the layout, each with its chosen room.
   */
  roomMarkList?: RoomMark[];
  roomList?: FilterOption[];
  hasHouseExt?: 0 | 1;
  webURL?: string;

  dnaRoomList?: RoomGroup[];
  customList?: RoomEntry[];
  showCustomView?: boolean;
  /**
   * One index serves `customList`, `pageNoList` and `totalPageList` alike, so these lists must
   * stay aligned: index 1 pages the second custom room.
   */
  currentListIndex?: number;
  pageNoList?: number[];
  totalPageList?: number[];

  params?: { orderId?: Id; markAndPurposeList?: object[] };
}

/** What the 2.0 operations need of their calling page. */
export interface V2Page extends ChangingPage<V2State> {
  stopAnimation(): void;
  setDefaultStatus(id: Id): void;
}
