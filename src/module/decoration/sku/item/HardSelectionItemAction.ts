import type { ChangingPage } from '@/component/page';
import type { HardItemState } from '../../decorate/actions/itemQueries';
import type { Craft, HardSku } from '../../decorate/types';
import {
  childrenOf,
  getShowMoreChildProcess,
  type HardSelectionItemParams,
  hasCraftChoice,
  isSameSku,
  preparedSku,
  withCraft,
} from './hardChoice';

export interface HardChoiceState
  extends HardItemState,
    Pick<HardSelectionItemParams, 'isFromWhole' | 'isStandardItem'> {
  hardItemDefault?: HardSku;
  /** The working copy of the craft panel, which is that of a SKU when `fromParent`, else that of a child. */
  tempHardSelectionItem?: HardSku;
  fromParent?: boolean;
  isProcessModelShown?: boolean;
}

type Page = ChangingPage<HardChoiceState>;

const replaceIn = (list: HardSku[], sku: HardSku) => list.map((each) => (isSameSku(each, sku) ? sku : each));

function choose(page: Page, sku: HardSku): void {
  page.setState({
    hardItemSelected: sku,
    hardItemSelectionList: replaceIn(page.state.hardItemSelectionList, sku),
  });
}

function chooseChild(page: Page, child: HardSku): void {
  const parent = page.state.hardItemSelected;
  if (!parent) return;
  choose(
    page,
    withCraft(parent, {
      selectChildHardItem: child,
      hardItemSelection: replaceIn(childrenOf(parent), child),
    }),
  );
}

const openPanel = (page: Page, tempHardSelectionItem: HardSku, fromParent: boolean) =>
  page.setState({ tempHardSelectionItem, fromParent, isProcessModelShown: true });

export class HardSelectionItemAction {
  static initHardSeletionItem(page: Page): void {
    const { hardItemSelected: chosen, hardItemSelectionList, hardItemDefault } = page.state;
    const list = hardItemSelectionList.map((sku) => preparedSku(sku, chosen, page.state));
    page.setState({
      hardItemSelectionList: list,
      hardItemSelected: list.find((sku) => isSameSku(sku, chosen)) ?? chosen,
      hardItemDefault:
        list.findLast((sku) => sku.defaultSelection && sku.hardProcessList?.length) ??
        hardItemDefault ??
        list[0],
    });
  }

  static onHardItemSelectionSelected(page: Page, sku: HardSku): void {
    choose(page, sku);
    if (hasCraftChoice(sku)) openPanel(page, sku, true);
  }

  static onHardChildItemSelectionSelected(page: Page, child: HardSku): void {
    chooseChild(page, child);
    if (getShowMoreChildProcess(child)) openPanel(page, child, false);
  }

  static onHardSelectionItemProcessChangeAction(page: Page, processSelected: Craft): void {
    page.setState({ tempHardSelectionItem: { ...page.state.tempHardSelectionItem, processSelected } });
  }

  static onHardSelectionItemSelectedAction(page: Page, workingCopy: HardSku): void {
    (page.state.fromParent ? choose : chooseChild)(page, workingCopy);
    page.setState({ isProcessModelShown: false });
  }
}
