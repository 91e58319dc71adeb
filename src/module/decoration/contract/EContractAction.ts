import { ask, type Id, orMissing } from '@/services';
import { type Contract, EContractService } from './EContractService';

/** What the page is to show: the first of `orderId`, `pdfUrl` and `contractList` that is given. */
export interface ContractSource {
  orderId?: Id | null;
  /** Whether the order's menu opens at once. By default it does if there is an online contract. */
  showMenu?: boolean | 'true' | 'false';
  /** The online contract that the menu marks at first. */
  infoIndex?: Id;
  pdfUrl?: string | null;
  contractList?: Contract[];
}

export interface ContractSet {
  contractList: Contract[];
  offlineContractList: Contract[];
  hasMenu: boolean;
  showListMenu?: boolean;
  /** The row that the menu marks until a page is chosen. */
  activeIndex?: number;
}

/** "notGenerated": the order has no contracts yet. "noContract": the page was given nothing. */
type Contracts = ContractSet | 'notGenerated' | 'noContract';

/** A link gives its flags as text. */
export const isTrue = (flag: unknown): boolean => Boolean(flag) && flag !== 'false';

const given = (contractList: Contract[]): ContractSet => ({
  contractList,
  offlineContractList: [],
  hasMenu: contractList.length > 1,
});

export class EContractAction {
  static async loadContracts(source: ContractSource): Promise<Contracts> {
    const { orderId, pdfUrl, contractList } = source;
    if (orderId) return EContractAction.queryContractListByOrderId(orderId, source);
    if (pdfUrl) return given([{ filePath: pdfUrl }]);
    return Array.isArray(contractList)
      ? given(contractList.filter(({ filePath }) => filePath))
      : 'noContract';
  }

  static async queryContractListByOrderId(
    orderId: Id,
    { showMenu, infoIndex }: ContractSource,
  ): Promise<Contracts> {
    const lists = await orMissing(ask(EContractService.queryContractListByOrderId, { orderId }));
    const contractList = lists.contractList ?? [];
    const offlineContractList = lists.offlineContractList ?? [];
    if (!contractList.length && !offlineContractList.length) return 'notGenerated';
    const activeIndex = Number(infoIndex ?? 0);
    return {
      contractList,
      offlineContractList,
      hasMenu: contractList.length > 1 || offlineContractList.length > 0,
      showListMenu: isTrue(showMenu ?? contractList.length),
      activeIndex: activeIndex < contractList.length ? activeIndex : undefined,
    };
  }

  /** The order's contract price. */
  static async queryOrderInfoByOrderId(orderId?: Id | null): Promise<number | null | undefined> {
    return orderId
      ? (await ask(EContractService.queryOrderInfoByOrderId, { orderId })).contractAmount
      : undefined;
  }
}
