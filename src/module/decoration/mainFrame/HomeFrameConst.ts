import type { MainFrame } from './MainFrame';

/** The words of the decoration home and of the pages that it opens. */
export const HomeFrameConst = {
  /** An order to look at while there is none. */
  orderId: '10013633',
  emit: { refreshNodeContent: 'refreshNodeContent' },

  /** How far the owner is with the solution of the confirmation stage. */
  CONFIRM_BLOCK_TYPE: {
    noSolution: 1,
    waitConfirmSolution: 2,
    waitPay: 3,
    payAlready: 4,
    waitConfirmConstruct: 5,
    inConstruction: 6,
  },
  NODE_ID: { aboutUs: 1, designHome: 2, confirmCase: 3, delivery: 4, check: 5, maintenance: 6 },
  /** How a solution was bought. With the last two, staff bought it for the customer. */
  PURCHASE_TYPE: { app: 1, loan: 2, caseValet: 3, goodsValet: 4 },
  GRADE_ID: { gold: 1, platinum: 2, diamond: 3 },

  // The nodes of the older timeline
  aboutNode: 0,
  frontMoney: 1,
  selectStyle: 2,
  preChooseDesign: 3,
  payFull: 4,
  adjustDesign: 5,
  confirmDesign: 6,
  workerProgress: 7,
  checkAndAccept: 8,
  maintenance: 9,

  // How a node of either timeline shows
  node_show_did: 1,
  node_show_doing: 2,
  node_show_will: 3,

  completeChoose: 1,
  softAndHardChoose: 2,

  /** Goes along to the pages that the home opens. */
  localFrom: { localFrom: 'HomePage' },
  /** The route of the decoration home. */
  homepage: 'HomePage',
  repairInfoPage: 'repairInfoPage',
  /** Milliseconds that the construction-quality pages wait before they show their content. */
  delayTime: 300,
} as const;

/** The frame before any response. */
export const emptyFrame = (): MainFrame => ({
  mainNodeResponse: { nodeList: [], focusNode: {} },
  banner: {},
  contentResponse: {
    masterOrderInfo: {
      orderNum: null,
      orderStatus: null,
      totalPrice: null,
      unpaidMoney: null,
      paidMoney: null,
      oldFlag: null,
      gradeId: null,
      gradeName: null,
      solutionTotalPrice: null,
      upgradeDisAmount: null,
      upItemDeAmount: null,
      rightsVersion: null,
    },
    aboutUsInfo: { provinceNum: 0, projectNum: 0, userNum: 0, commentList: [] },
    solutionInfo: { purchaseType: null, solutionImgUrl: '', solutionType: null, solutionTypeStr: null },
    solutionDraftInfo: null,
    designDemandInfo: null,
    confirmSolutionInfo: null,
    loanInfo: null,
    deliveryInfo: {},
    checkInfo: {},
    maintenanceInfo: {},
    mainPageTips: {},
  },
});

/** The timeline's panels. */
export const scrollKeys = [
  'item_one',
  'item_two',
  'item_three',
  'item_four',
  'item_five',
  'item_six',
  'item_seven',
  'item_eight',
  'item_nine',
  'item_ten',
] as const;
export type ScrollKey = (typeof scrollKeys)[number];
