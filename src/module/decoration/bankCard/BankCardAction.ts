import { DURATION } from 'pre_box';
import type { PageViews } from '@/component/page';
import { BaseService } from '@/services';
import { MainFrameService } from '../mainFrame/MainFrameService';

/** The debit card to which refunds go. Without a number none is bound, and `name` says whose it must be. */
export interface BankCardDetail {
  name?: string;
  cardNumber?: string;
  bankName?: string;
}

interface CardState {
  bankCardDetail: BankCardDetail | null;
  showNoOrder: boolean;
}

interface CardPage {
  setState<Key extends keyof CardState>(values: Pick<CardState, Key>, callback?: () => void): void;
  refs: Pick<PageViews, 'toast'>;
  /** Decides whether to remind the owner to bind a bank card. */
  adjustBankCard?(): void;
}

const getBankCardDetail = BaseService.operation('/bankCard/getBankCardDetail')<null, BankCardDetail>();

export const BankCardAction = {
  /** Without a card it also matters whether the user has a house at all. A failure changes nothing. */
  getBankCardDetail(page: CardPage): void {
    getBankCardDetail(page, null, ({ obj }) => {
      if (!obj) return;
      if (!obj.cardNumber) BankCardAction.queryUserHouseList(page);
      page.setState({ bankCardDetail: obj }, () => page.adjustBankCard?.());
    });
  },

  queryUserHouseList(page: CardPage): void {
    MainFrameService.loadHouseInfo(
      page,
      { type: 2 },
      ({ obj }) => obj && page.setState({ showNoOrder: !obj.houseList?.length }),
      ({ ext }) => ext?.msg && page.refs.toast?.show(ext.msg, DURATION.LENGTH_SHORT),
    );
  },
};

declare global {
  interface ServiceCalls {
    getBankCardDetail: typeof getBankCardDetail;
  }
}
