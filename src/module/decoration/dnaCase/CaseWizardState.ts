import type { Id } from '@/services';
import type {
  AddBag,
  CaseEntry,
  HardStandardSpace,
  OrderBody,
  ReplaceRoom,
  SchemeDetail,
  SoftSpaceList,
  SpaceDetail,
  UpgradePackage,
} from './types';

const constants = {
  page_case_space: 0,
  page_dna_case_list: 1,
  page_case_detail: 2,
  page_space_collocation: 3,
  page_select_furni: 4,
  page_select_hard: 5,
  page_commit_case: 6,
  /** An order of one whole scheme. */
  ORDER_CASE: 9,
  /** An order of freely combined space designs. */
  ORDER_SPACE: 10,
  floorBoardUpgrades: 1,
  floorTileUpgrades: 2,
  bathRoomUpgrades: 3,
  kitchenUpgrades: 4,
  wallpaperUpgrades: 5,
  cacheCompareEntry: 'cacheCompareEntry',
  emitDetailToDna: 'detailToDNA',
} as const;

/** What the user chooses on the way from a scheme to its order. */
export interface WizardChoices extends Pick<OrderBody, 'addBagList' | 'standardDtos' | 'replaceProductDtos'> {
  originReplaceRoomList: ReplaceRoom[] | null;
  /** Null until a first design has been confirmed. */
  optionalReplaceRoomList: ReplaceRoom[] | null;
  originOptionalSoftSpaceList: SoftSpaceList | null;
  optionalSoftSpaceList: SoftSpaceList | null;
  selectUpgradesList: UpgradePackage[];
  selectAddBag: AddBag[];
}

export interface WizardValues extends WizardChoices, OrderBody {
  pageStep: number;
  /** The steps that have been visited in this bundle's life. */
  pageStepManagerArr: { id: number; visible: boolean }[];
  programIdList: Id[];
  selectCase: CaseEntry | null;
  caseRowData: CaseEntry | null;
  mDnaListModel: CaseEntry[];
  isCanSelect: boolean | null;
  /** The project case list is open, where schemes are only looked at. */
  isFromOur: boolean;
  isNeedGoApartment: boolean;
  /** Entries of the host's page tracker to drop on the way back to the order page. */
  stepTrack: number;
  /** Reloads the order page that opened the wizard. */
  onRefresh?: () => void;

  price_case: number;
  baseCasePrice: number | null;
  /** The scheme with the room and furniture changes made so far. */
  price_discount_case: number;
  /** The same before any furniture change. */
  bak_price_discount_case: number;
  price_update_patch: number;
  price_add_bag: number;
  /** The order total as the service last named it; null if it failed to. */
  contractAmount_step4: number | null;
  /** Set once the order is placed. The wizard's pages stay in the stack, and none of them may order again. */
  createdOrder: { orderId?: Id } | null;

  caseDetailModel: SchemeDetail | null;
  spaceDetailModel: SpaceDetail | null;
  hardStandardList: HardStandardSpace[] | null;
}

export const noChoices = (): WizardChoices => ({
  originReplaceRoomList: null,
  optionalReplaceRoomList: null,
  originOptionalSoftSpaceList: null,
  optionalSoftSpaceList: null,
  selectUpgradesList: [],
  selectAddBag: [],
  addBagList: [],
  standardDtos: [],
  replaceProductDtos: [],
});

/** What the wizard's pages share in place of route params. It lives as long as the bundle. */
export const CaseWizardState: typeof constants & WizardValues = {
  ...constants,
  ...noChoices(),
  pageStep: constants.page_dna_case_list,
  pageStepManagerArr: [5, 4, 3, 2, 1].map((id) => ({ id, visible: id === constants.page_dna_case_list })),
  orderType: constants.ORDER_CASE,
  customerHouseId: null,
  userId: null,
  masterOrderId: null,
  suitId: null,
  roomIdList: [],
  programIdList: [],
  selectCase: null,
  caseRowData: null,
  mDnaListModel: [],
  isCanSelect: null,
  isFromOur: false,
  isNeedGoApartment: false,
  stepTrack: 0,
  price_case: 0,
  baseCasePrice: null,
  price_discount_case: 0,
  bak_price_discount_case: 0,
  price_update_patch: 0,
  price_add_bag: 0,
  contractAmount_step4: 0,
  createdOrder: null,
  caseDetailModel: null,
  spaceDetailModel: null,
  hardStandardList: null,
};

export function updateWizard(values: Partial<WizardValues>): void {
  Object.assign(CaseWizardState, values);
}
