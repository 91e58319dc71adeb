export class DecorateConst {
  /** `virtual` is the demo house, whose draft stays on the phone. */
  static readonly DecorateType = { normal: 0, virtual: 1 } as const;
  /** Which tabs the selection editor offers. */
  static readonly DecorateClass = { hardSoft: 0, soft: 1, softService: 2, hardSoftService: 3 } as const;
  static readonly optType = { primary: 0, adjustment: 1 } as const;
  static readonly CUSTOMIZED_CURTAINS_ID = 676;
  static readonly NEW_CUSTOMIZED_CURTAINS_ID = 105001;
  static readonly FINISHED_CURTAINS_ID = 82;
  /** `spaceUsageId` of the pseudo space that holds the items of the whole house. */
  static readonly WHOLE_HOUSE_USAGE_ID = 25;
  /** That space's key in the selection maps. */
  static readonly WHOLE_HOUSE_MARK_ID = '26';
}

export const DecorateFilterConst = {
  likeDesign: 'likeDesign',
  styleList: [
    { id: null, name: '全部风格' },
    { id: 7, name: '中式风格' },
    { id: 6, name: '欧式风格' },
    { id: 4, name: '美式风格' },
    { id: 5, name: '现代风格' },
  ],
  sortList: [
    { id: 0, name: '默认排序' },
    { id: 1, name: '价格从低到高' },
    { id: 2, name: '价格从高到低' },
  ],
  bedSize: '',
  mattress: '',
  completeChoose: 1,
  softAndHardChoose: 2,
};

/** An item's `productItemType`, else its `itemType`. Beds and mattresses are furniture with an `itemType` of their own. */
export const ItemKind = {
  furniture: 0,
  bed: 1,
  mattress: 2,
  material: 6,
  customFurniture: 7,
  hardCabinet: 9,
  softCabinet: 10,
  softGroup: 15,
  hardGroup: 16,
  switchGroup: 601,
  tiling: 602,
  /** A whole-house system with child choices, such as floor heating and its boiler. */
  system: 603,
} as const;

/** An item's `status` and a version record's `operationType`. Only records know the fourth. */
export const ItemStatus = { added: 1, removed: 2, replaced: 3, replacedWithoutChild: 4 } as const;

export const SolutionType = { solution: 'solution', draft: 'draft', order: 'order' } as const;
export type SolutionType = (typeof SolutionType)[keyof typeof SolutionType];

/** Why a draft can't be signed. */
export const DraftError = {
  none: 0,
  solutionOffShelf: 1,
  spaceOffShelf: 2,
  defaultOffShelf: 3,
  selectedOffShelf: 4,
  priceChanged: 5,
  bedMisfit: 6,
} as const;

/** The leaf categories whose items are replaced on the lamp page. */
export const LAMP_CATEGORY_IDS: readonly number[] = [1501, 1502];

/** Whose plans the list of a house shows. */
export const QueryType = { own: 1, neighbours: 2 };

/** The `type` of a plan that its owner has not saved. */
export const OFFER = 1;
/** The `signStatus` of the ordered version. */
export const SIGNED = 1;
