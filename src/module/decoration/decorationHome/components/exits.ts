/*
 * Maps names to the things the home's buttons and notices can do: open a page, start a payment,
 * switch to a node or open a dialog. The entries take the home and read its state at the moment of
 * the press, so they can be defined once for the module. Those that need an order are wrapped in
 * `withOrder`, which passes the id on or picks another way out.
 */
import { ArrayHelper } from '@/component/common/utils/ArrayHelper';
import { UrlDispatcher } from '@/services';
import { ChatEntry } from '@/services/chat';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import type { SolutionInfo } from '../../mainFrame/MainFrame';
import { openPage } from '../core/openPage';
import { setSelectItemView } from '../core/refreshing';
import { createNewDesignOrder } from '../designOrder';
import { type CallingView, HomeMessageHandler } from '../HomeMessageHandler';
import type { FrameHomeState, HomeView } from '../HomeView';
import { NewHomeService } from '../NewHomeService';

type Home = HomeView<FrameHomeState>;

const { localFrom, NODE_ID, PURCHASE_TYPE } = HomeFrameConst;

const viewOf = ({ props, state }: Home): CallingView => ({
  props: { navigation: props.navigation, houseInfo: state.houseInfo },
  data: state.data?.contentResponse,
});

const chat = () => ChatEntry.push('装修首页');
/**
 * Passes null explicitly, so the edit page is not given the current house.
 */
const addHouse = (home: Home) => HomeMessageHandler.redirectEditApartmentPage(home, null);

/** An order comes with a house; where it is missing all the same, the customer service helps. */
const withOrder =
  (act: (home: Home, orderId: NonNullable<Home['state']['orderId']>) => void) => (home: Home) => {
    // An order id leads to the action, a house without one to the chat, and neither to the form
    // for adding a house.
    const { orderId, houseInfo } = home.state;
    if (orderId) act(home, orderId);
    else if (houseInfo) chat();
    else addHouse(home);
  };

const toPage = (routeName: 'HardProgressPage' | 'SoftProgressPage' | 'MyEContractPage') =>
  withOrder((home, orderId) => openPage(home, routeName, { orderId, ...localFrom }));

const toSolution = (name: 'solutionInfo' | 'exclusiveSolutionInfo') =>
  withOrder((home, orderId) => {
    // If the solution is missing, its id and purchase type are undefined and the call is made all
    // the same.
    const solution: SolutionInfo = home.state.data?.contentResponse?.[name] ?? {};
    const { solutionId, purchaseType } = solution;
    HomeMessageHandler.redirectSolutionDetailPage(viewOf(home), orderId, solutionId, purchaseType);
  });

/**
 * Both lists use the same purchase type and no solution id; they differ in `isNeedConfirm` alone.
 */
const toList = (isNeedConfirm: boolean) =>
  withOrder((home, orderId) =>
    HomeMessageHandler.redirectSolutionDetailPage(
      viewOf(home),
      orderId,
      undefined,
      PURCHASE_TYPE.goodsValet,
      isNeedConfirm,
    ),
  );

/** The home's links and actions. */
export const exits = {
  process: (home: Home) => openPage(home, 'ServiceProcessPage', localFrom),
  comments: (home: Home) => openPage(home, 'CommentListPage', localFrom),
  chat,
  messages: () => UrlDispatcher.push('native://user/message'),

  addHouse,
  /** The contract names the address, so the house must be known before anything is paid. */
  pay: withOrder((home, orderId) =>
    NewHomeService.checkHouseInfo(
      home,
      home.state.houseInfo,
      () => HomeMessageHandler.redirectOptPayOrderPage(viewOf(home), orderId),
      () => home.update({ showHouseDialog: true }),
    ),
  ),

  designNode: (home: Home) => setSelectItemView(NODE_ID.designHome, home),
  demand: withOrder((home, orderId) => {
    // Content that has not been loaded counts as no demand: the third argument below is then false
    // and the last two are undefined.
    const { designDemandInfo, masterOrderInfo } = home.state.data?.contentResponse ?? {};
    HomeMessageHandler.redirectStylePage(
      viewOf(home),
      orderId,
      !ArrayHelper.isJsonObjNull(designDemandInfo),
      designDemandInfo?.isFinished,
      masterOrderInfo?.totalPrice,
    );
  }),
  solution: toSolution('solutionInfo'),
  exclusiveSolution: toSolution('exclusiveSolutionInfo'),
  list: toList(false),
  confirmList: toList(true),
  contract: toPage('MyEContractPage'),
  createOrder: createNewDesignOrder,
  // Changes nothing in the order yet. It opens the question in `HomeWindows`, whose second answer
  // does the work; `accept` below goes the same way.
  replaceDesign: (home: Home) => home.update({ openWindow: 'replaceDesign' }),

  hardProgress: toPage('HardProgressPage'),
  softProgress: toPage('SoftProgressPage'),
  repair: withOrder((home, orderId) =>
    openPage(home, 'RepairRecordPage', { orderId, fromName: HomeFrameConst.homepage, ...localFrom }),
  ),
  accept: (home: Home) => home.update({ openWindow: 'accept' }),
  feedback: (home: Home) => home.update({ openWindow: 'feedback' }),

  rights: HomeMessageHandler.redirectMineRightsPage,
  loan: (home: Home) =>
    HomeMessageHandler.redirectLoanDetailPage(home, home.state.data?.contentResponse?.loanInfo?.loanId),
} satisfies Record<string, (home: Home) => void>;

/**
 * Taken from the object itself, so a new entry extends the type. `satisfies` checks that entries
 * can be called with a home but keeps the exact names, which a plain `Record` annotation would
 * widen to string.
 */
export type Exit = keyof typeof exits;
