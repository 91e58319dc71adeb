import type { Subscription } from '@kelvra/platform';
import type { Navigation } from 'pre_box';
import { Animated } from 'react-native';
import { type NewestOnly, newestOnly } from '@/component/load/newestOnly';
import type { PageScope, PageViews } from '@/component/page';
import type { BankCardDetail } from '../bankCard/BankCardService';
import type { HouseInfo, Id } from '../house/HouseInfo';
import type { ScrollKey } from '../mainFrame/HomeFrameConst';
import type { AboutUsInfo, Banner, FrameNode, MainFrame, NodeData } from '../mainFrame/MainFrame';
import type { OwnRights, TimeChange, Voucher } from '../mainFrame/MainFrameService';
import { headerHeight, openHeader } from './core/headerMotion';

/** What a decoration home shows, whichever timeline it has. */
export interface HomeState {
  token: string;
  /** The order of the selected house. It outlasts a reload, and with it the selection. */
  orderId: Id | null;
  /** The house that the page was opened for, until it is shown. */
  linkedHouse?: Id;
  houseList: HouseInfo[];
  houseInfo: HouseInfo | null;
  /** Place of the focused node in the strip; 0 while none is. */
  focusNode: number;
  /** Place of the node in view, as long as the owner has chosen one. */
  itemPosition?: number;
  messageCount: number;
  hasActivity: boolean;

  /** The page waits for its first content. */
  showLoading: boolean;
  /** A pull to refresh is running, and how the last one ended. */
  isRefreash: boolean;
  refreashTitle: string;
  isCanRefresh: boolean;
  preLoadingVisible: boolean;

  /** The owner has just switched the house. */
  isClickSelectHouse: boolean;
  showRightsModalOrderId?: Id | null;
  showRightsModalGradeId?: number | null;
  showRightsModalOrderStatus?: number | null;
  isShowRightsModal: boolean;
  voucher: Voucher | null;
  workData: TimeChange | null;
  rightMine: OwnRights | null;
  gradeId?: number;
  adviserMobile?: string;
  bankCardDetail: BankCardDetail | null;
  showNoOrder: boolean;
  isShowBindBankCardModal: boolean;
  /** The order lost its design when another one was to replace it, which can be ordered again. */
  missingDesign?: { reason: string; order(): void };

  /** Asks for the address of the house, and what follows once it is saved. */
  showHouseDialog: boolean;
  houseDialogFinishAction?: number;

  /** How far the header has moved up (iOS). */
  animMain: Animated.Value;
  /** Height of the header's picture, and where the notice and the button for a new house lie (Android). */
  swiperHeight: Animated.Value;
  messageTop: Animated.Value;
  addHouseTop: Animated.Value;
}

/** With the timeline of six nodes. */
export interface FrameHomeState extends HomeState {
  focusNodeId?: number;
  nodeList: FrameNode[];
  data: MainFrame | null;
  banner: Banner | null;
  /** The dialog that the owner has opened on the home. */
  openWindow?: 'houses' | 'feedback' | 'accept' | 'replaceDesign';
}

/** With the older timeline of ten nodes. */
export interface NodeHomeState extends HomeState {
  data: NodeData | null;
  homeAboutUs?: AboutUsInfo;
  userFlag?: number;
}

/** The timeline's strip of nodes. */
export interface NodeStrip {
  selectItem(position: number, isPressed: boolean, isAnimated: boolean): void;
  clearSelectItem(): void;
}

export interface HomeParams {
  /** The house to show, by its own id or its order's; otherwise the one that the host names. */
  customerHouseId?: Id;
  orderId?: Id;
  /** Another bundle opened the home, so going back returns there. */
  fromNative?: boolean;
  backPressed?: () => void;
}

/** What the home's operations need of the page that calls them. */
export interface HomeView<State extends HomeState = HomeState> {
  readonly state: Readonly<State>;
  readonly props: { navigation: Navigation<HomeParams> };
  refs: PageViews;
  readonly scope: PageScope;
  scrollnodecomponent?: NodeStrip | null;
  /** Only the response to the newest request counts. */
  readonly requests: {
    houses: NewestOnly;
    order: NewestOnly;
    /** The dialogs' requests for the selected house; they go stale when another house is selected. */
    windows: NewestOnly;
    /** The moved dates that the owner hasn't seen yet; an older answer doesn't know of their press. */
    dates: NewestOnly;
  };
  listeners: Subscription[];
  refreashTimer?: ReturnType<typeof setTimeout>;
  /** How far the panel in view was scrolled last. */
  moveY?: number;
  /** How far down each panel is scrolled. Not state, since nothing renders it. */
  readonly offsets: Map<ScrollKey, number>;
  /** Which of the header's animations have ended. Not state, since nothing renders it. */
  readonly atRest: { swiperScroll: boolean; messageScroll: boolean };

  /** Replaces `state` at once, so the next step of an operation reads the new values, and renders the page. */
  update(values: Partial<State>): void;
  /** Loads everything again. */
  refresh(): void;
  /** Decides whether to remind the owner to bind a bank card. */
  adjustBankCard(): void;
  startRightBgAnimation?(): void;
  /** Something that the newest load asked for is missing. Another one each time. */
  failure?: object;
  /** Hears whether the newest frame has arrived. */
  settle?(hasArrived: boolean): void;
  /** Hands each new state to the page, once that has mounted. */
  onChange?(state: State): void;
  /** Moves the home to the page that renders it, when its loads began before that page. */
  moveTo(owner: HomeOwner): void;
}

export type HomeOwner = Pick<HomeView, 'props' | 'refs' | 'scope' | 'refresh' | 'adjustBankCard'>;

/**
 * The home's operations read what they have just written, which React's own state does not allow. So they work
 * on this small store, and its `onChange` hands each new state to React.
 */
export function createHome<State extends HomeState>(owner: HomeOwner, initial: State): HomeView<State> {
  let state = initial;
  const home: HomeView<State> = {
    get state() {
      return state;
    },
    get props() {
      return owner.props;
    },
    get refs() {
      return owner.refs;
    },
    get scope() {
      return owner.scope;
    },
    requests: { houses: newestOnly(), order: newestOnly(), windows: newestOnly(), dates: newestOnly() },
    listeners: [],
    offsets: new Map(),
    atRest: { swiperScroll: true, messageScroll: true },
    update(values) {
      state = { ...state, ...values };
      home.onChange?.(state);
    },
    refresh: () => owner.refresh(),
    adjustBankCard: () => owner.adjustBankCard(),
    moveTo(page) {
      owner = page;
    },
  };
  return home;
}

const openPlace = openHeader(headerHeight);

export const emptyHome = (): HomeState => ({
  token: '',
  orderId: null,
  houseList: [],
  houseInfo: null,
  focusNode: 0,
  messageCount: 0,
  hasActivity: false,
  showLoading: true,
  isRefreash: false,
  refreashTitle: '',
  isCanRefresh: true,
  preLoadingVisible: false,
  isClickSelectHouse: false,
  isShowRightsModal: false,
  voucher: null,
  workData: null,
  rightMine: null,
  bankCardDetail: null,
  showNoOrder: false,
  isShowBindBankCardModal: false,
  showHouseDialog: false,
  animMain: new Animated.Value(0),
  swiperHeight: new Animated.Value(openPlace.swiperHeight),
  messageTop: new Animated.Value(openPlace.messageTop),
  addHouseTop: new Animated.Value(openPlace.addHouseTop),
});
