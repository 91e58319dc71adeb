import { amount } from '@/component/common/money/amount';
import { MathUtils } from '@/component/common/money/MathUtils';
import { type Id, sameId } from '@/services';
import type { HardSkuQuery } from '../../decorate/api/HttpDecorateApi';
import { chosenCraft, containedChildren, defaultCraft, skuKey } from '../../decorate/kinds/crafts';
import type { Craft, HardItem, HardSku, SoftItem, Space } from '../../decorate/types';

export interface HardSelectionItemParams
  extends Omit<HardSkuQuery, 'categoryIdList' | 'selectedSubSkuId' | 'selectedSubCraftId'> {
  hardItemName?: string;
  hardItemSelected?: HardSku | null;
  hardItemSelectionList?: HardSku[] | null;
  hardSelectionItem?: HardItem;
  superKey?: string;
  lastCategoryId?: Id;
  supportFiltrate?: boolean;
  hardSelectionItemContain?: boolean;
  isFromWhole?: boolean;
  isFromUncontain?: boolean;
  isStandardItem?: number;
  supportDrawCategory?: boolean;
  spaceSelectionInfo?: Space | null;
  spaceHardReplaceMap?: Map<string, HardItem> | null;
  spaceSoftReplaceMap?: Map<string, SoftItem> | null;
  isContain?: boolean;
  hardSelectionId?: Id | null;
  hardSelectionChangeCallBack?(sku: HardSku): void;
}

type Mode = Pick<
  HardSelectionItemParams,
  'classifyId' | 'isStandardItem' | 'isFromWhole' | 'isFromUncontain' | 'hardSelectionItemContain'
>;

const noChildLabels: Record<string, string> = { 128: '不需要锅炉（开发商已提供锅炉）', 129: '不需要纱窗' };
export const getDescForClassId = (classifyId?: Id) => noChildLabels[String(classifyId)] ?? '不需要';

export const isSameSku = (a?: HardSku | null, b?: HardSku | null) =>
  Boolean(a && b) && sameId(a?.hardSelectionId ?? '', b?.hardSelectionId ?? '');
export const childrenOf = (sku?: HardSku | null) => sku?.processSelected?.hardItemSelection ?? [];
export const chosenChild = (sku?: HardSku | null) => sku?.processSelected?.selectChildHardItem;
export const hasCraftChoice = (sku: HardSku) => (sku.hardProcessList?.length ?? 0) > 1;
export const getShowMoreChildProcess = (child: HardSku) => !child.delChildren && hasCraftChoice(child);
export const isMustSelectChildHart = (sku?: HardSku | null) => childrenOf(sku).length > 0;

/** The designer's SKU with its first craft. */
export const isAsDesigned = (sku: HardSku) =>
  Boolean(sku.defaultSelection) &&
  sameId(chosenCraft(sku)?.processId ?? '', defaultCraft(sku)?.processId ?? '');

export const choiceKey = (sku?: HardSku | null) =>
  `${skuKey(sku)} ${chosenChild(sku) ? skuKey(chosenChild(sku)) : ''}`;

export const withCraft = (sku: HardSku, fields: Craft): HardSku => ({
  ...sku,
  processSelected: { ...sku.processSelected, ...fields },
});

/** A saved choice names its child only in a list, and the design only by containing it. */
export function openedChoice(sku?: HardSku | null): HardSku | undefined {
  if (!sku) return undefined;
  const craft = chosenCraft(sku);
  const child = craft?.selectChildHardItem ?? craft?.selectChildHardItemList?.[0];
  const contained = isAsDesigned(sku) ? containedChildren(sku)[0] : undefined;
  return { ...sku, processSelected: craft && { ...craft, selectChildHardItem: child ?? contained } };
}

function noChildEntry([first]: HardSku[], { classifyId, isStandardItem }: Mode): HardSku {
  const label = getDescForClassId(classifyId);
  const [craft, ...others] = isStandardItem === 1 ? (first.hardProcessList ?? []) : [];
  const refund = craft && { ...craft, priceDiff: MathUtils.minus(0, craft.price ?? 0) };
  return {
    hardSelectionId: null,
    hardSelectionName: label,
    hardSelectionDesc: label,
    processImage: '',
    smallImage: '',
    headImage: '',
    defaultSelection: false,
    processDefault: false,
    priceDiff: 0,
    delChildren: true,
    superKey: '',
    hardProcessList: refund ? [refund, ...others] : [],
    processSelected: refund ?? {},
  };
}

const withoutNoChild = (craft: Craft) =>
  (craft.hardItemSelection ?? []).filter((child) => !child.delChildren);

function withNoChild(craft: Craft, mode: Mode): Craft {
  const children = withoutNoChild(craft);
  return children.length
    ? { ...craft, hardItemSelection: [...children, noChildEntry(children, mode)] }
    : craft;
}

/** Gives each SKU its first craft, and the chosen one the craft and child that it has so far. */
export function preparedSku(sku: HardSku, chosen: HardSku | null | undefined, mode: Mode): HardSku {
  const isChosen = isSameSku(sku, chosen);
  const isDesigned = sku.defaultSelection && !chosenChild(chosen)?.delChildren;
  const offersNoChild = !isChosen || mode.isFromWhole || !isDesigned;
  const crafts = sku.hardProcessList?.map((craft) => (offersNoChild ? withNoChild(craft, mode) : craft));
  const prepared = { ...sku, hardProcessList: crafts, processSelected: crafts?.[0] ?? sku.processSelected };
  const held = isChosen && chosenCraft(chosen);
  if (!held) return prepared;
  const listed = crafts?.find(({ processId }) => sameId(processId, held.processId));
  return {
    ...prepared,
    processSelected: { ...held, ...listed, selectChildHardItem: held.selectChildHardItem },
  };
}

/** What the opener gets: the child under both of its names, and no list with the no-child entry in it. */
export function getWholehardItemSelected(sku: HardSku): HardSku {
  const tidy = (craft: Craft): Craft => ({
    ...craft,
    hardItemSelection: withoutNoChild(craft).map((child) => ({
      ...child,
      processSelected: chosenCraft(child),
    })),
  });
  const child = chosenChild(sku);
  return {
    ...sku,
    hardProcessList: sku.hardProcessList?.map(tidy),
    processSelected: sku.processSelected && {
      ...tidy(sku.processSelected),
      ...(child && { selectChildHardItemList: [child] }),
    },
  };
}

const signed = (value?: number | null) => amount(value, { decimals: 2, sign: 'always', unit: '元' });

export function getPriceChange(sku: HardSku, mode: Mode): string {
  if (sku.hardSelectionId == null) return mode.isFromUncontain ? '' : amount(sku.processSelected?.priceDiff);
  const craft = chosenCraft(sku);
  return signed(mode.isFromUncontain ? craft?.price : craft?.priceDiff);
}

/** Under the designed SKU only leaving the child out has a price: that of the contained one. */
export function childPrice(child: HardSku, parent: HardSku, mode: Mode): string {
  // Any other SKU's own difference has the contained child taken off already.
  if (!isAsDesigned(parent)) return child.delChildren ? '' : getPriceChange(child, mode);
  const contained = child.delChildren && !mode.isFromUncontain && containedChildren(parent)[0];
  return contained ? signed(MathUtils.minus(0, defaultCraft(contained)?.price ?? 0)) : '';
}

export function craftDifference(sku: HardSku, designed: HardSku | undefined, { isFromWhole }: Mode): string {
  const base = isFromWhole ? 0 : (defaultCraft(designed)?.price ?? 0);
  const difference = MathUtils.minus(sku.processSelected?.price ?? 0, base);
  return `${difference >= 0 ? '+' : ''}${difference}元`;
}
