import { Toast } from 'dovra-design';
import type { ChangingPage } from '@/component/page/ChangingPage';
import { type Envelope, type Id, sameId } from '@/services';
import type { HardSkuQuery, RelationCategory } from '../api/HttpDecorateApi';
import { DecorateService } from '../DecorateService';
import { chosenCraft } from '../kinds/crafts';
import type { HardSku, SoftSku, Space } from '../types';
import { newestOf } from './newestOf';
import { showFailure } from './showFailure';

export interface SoftItemState {
  softSelectionInfo?: Pick<Space, 'spaceDesignId'> | null;
  softItemDefault?: SoftSku | null;
  softItemSelected?: SoftSku | null;
  itemType?: number;
  softItemSelectionList: SoftSku[];
  showLoading: boolean;
}

export interface HardItemState
  extends Omit<HardSkuQuery, 'categoryIdList' | 'selectedSubSkuId' | 'selectedSubCraftId'> {
  hardItemSelected?: HardSku | null;
  lastCategoryId?: Id;
  relationCategoryList: RelationCategory[];
  relationCategoryListSelectList: Id[];
  hardItemSelectionList: HardSku[];
  showLoading: boolean;
}

export interface HardItemPage extends ChangingPage<HardItemState> {
  loadData(): void;
  /** Prepares the list once it is in the state. */
  initHardSeletionItem?(): void;
}

type OnFail = (envelope: Envelope) => void;

/** Resolves with false when it failed. */
export function querySoftSkuList(page: ChangingPage<SoftItemState>, onFail?: OnFail): Promise<boolean> {
  const { softSelectionInfo, softItemDefault, softItemSelected, itemType } = page.state;
  const isNewest = newestOf(page, 'softSkus');
  const query = {
    skuId: softItemDefault?.skuId,
    spaceId: softSelectionInfo?.spaceDesignId,
    furnitureType: softItemDefault?.furnitureType,
    selectedSkuId: softItemSelected?.skuId,
    itemType,
  };
  return new Promise((resolve) => {
    const handle = (envelope: Envelope<{ furnitureList?: SoftSku[] | null }>) => {
      if (!isNewest()) return resolve(true);
      const list = envelope.code === 1 && envelope.obj?.furnitureList;
      if (list) page.setState({ softItemSelectionList: list, showLoading: false });
      else onFail?.(envelope);
      resolve(Boolean(list));
    };
    DecorateService.querySoftSkuList(query, handle, handle);
  });
}

export function queryHardSelectionList(page: HardItemPage, onFail: OnFail = showFailure): void {
  const { hardItemId, spaceId, craftId, classifyId, selectedHardItemId, selectedCraftId, hardItemSelected } =
    page.state;
  const child = hardItemSelected?.processSelected?.selectChildHardItem;
  const isNewest = newestOf(page, 'hardSkus');
  const query = {
    hardItemId,
    spaceId,
    craftId,
    classifyId,
    selectedHardItemId,
    selectedCraftId,
    categoryIdList: page.state.relationCategoryListSelectList,
    selectedSubSkuId: child?.hardSelectionId,
    selectedSubCraftId: chosenCraft(child)?.processId,
  };
  const handle = (envelope: Envelope<HardSku[]>) => {
    if (isNewest() || !page.scope.isOpen) Toast.stop();
    if (!isNewest()) return;
    page.setState({ showLoading: false });
    if (envelope.code === 1)
      page.setState({ hardItemSelectionList: envelope.obj ?? [] }, () => page.initHardSeletionItem?.());
    else onFail(envelope);
  };
  DecorateService.queryHardSelectionList(query, handle, handle);
}

/** Loads the page's SKUs if the category of its choice is among the related ones; else calls `onNoMatch`. */
export function queryRelationCategory(page: HardItemPage, onNoMatch: () => void, onFail: OnFail): void {
  const { lastCategoryId, hardItemSelected } = page.state;
  const isNewest = newestOf(page, 'categories');
  const handle = (envelope: Envelope<{ relationCategoryList?: RelationCategory[] | null }>) => {
    if (!isNewest()) return;
    const { code, obj } = envelope;
    if (code !== 1) return onFail(envelope);
    const relationCategoryList = obj?.relationCategoryList ?? [];
    const chosenId = hardItemSelected?.lastCategoryId ?? lastCategoryId;
    // In a saved version the SKU has the category id of its item, and only the name is still its own.
    const chosen =
      relationCategoryList.find(
        ({ categoryName: name }) => name && name === hardItemSelected?.lastCategoryName,
      ) ?? relationCategoryList.find(({ categoryId }) => sameId(categoryId, chosenId));
    const id = chosen?.categoryId;
    page.setState({ relationCategoryList });
    if (id == null) onNoMatch();
    else page.setState({ relationCategoryListSelectList: [id] }, () => page.loadData());
  };
  DecorateService.queryRelationCategory(lastCategoryId, handle, handle);
}

export interface LoanPage extends ChangingPage<{ orderLoanInfo?: unknown }> {
  queryLoanInfo(): void;
}

export function getUnpaidMoneyByOrderId(page: LoanPage, orderId: Id = ''): void {
  const isNewest = newestOf(page, 'unpaidMoney');
  const handle = (envelope: Envelope) => {
    if (!isNewest()) return;
    if (envelope.code === 1 && envelope.obj)
      page.setState({ orderLoanInfo: envelope.obj }, () => page.queryLoanInfo());
    else showFailure(envelope.code === 1 ? { code: 1 } : envelope, '啊哦，获取数据失败了');
  };
  DecorateService.getUnpaidMoneyByOrderId(orderId, handle, handle);
}
