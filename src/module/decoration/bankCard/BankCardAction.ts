import { Message } from 'dovra-design';
import { ask } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { type BankCardDetail, BankCardService, type CardHolder } from './BankCardService';

export interface CardState {
  bankCardDetail: BankCardDetail | null;
  showNoOrder: boolean;
}

interface CardPage {
  setState<Key extends keyof CardState>(values: Pick<CardState, Key>, callback?: () => void): void;
  showToast(text: string): void;
  /** Decides whether to remind the owner to bind a bank card. */
  adjustBankCard?(): void;
  /** For a page with a loading view. The home loads quietly and has neither. */
  onLoaded?(): void;
  onLoadError?(code: number): void;
}

export const BankCardAction = {
  /** Without a card it also matters whether the user has a house at all. Resolves with false when it failed. */
  async getBankCardDetail(page: CardPage): Promise<boolean> {
    const { code, obj } = await BankCardService.getBankCardDetail.send(null);
    if (code !== 1) {
      page.onLoadError?.(code);
      return false;
    }
    page.setState({ bankCardDetail: obj ?? {} }, () => page.adjustBankCard?.());
    if (!obj?.cardNumber) return BankCardAction.queryUserHouseList(page);
    page.onLoaded?.();
    return true;
  },

  async queryUserHouseList(page: CardPage): Promise<boolean> {
    const { code, obj, ext } = await MainFrameService.loadHouseInfo.send({ type: 2 });
    if (code !== 1) {
      if (ext?.msg) page.showToast(ext.msg);
      page.onLoadError?.(code);
    }
    if (code !== 1 || !obj) return false;
    page.setState({ showNoOrder: obj.houseList?.length === 0 });
    page.onLoaded?.();
    return true;
  },

  checkCard: (cardNumber: string, name?: string) => ask(BankCardService.checkCard, { cardNumber, name }),

  checkUserSendSmsCode: (holder: CardHolder) =>
    ask(BankCardService.checkUserSendSmsCode, holder, { mayBeEmpty: true }),

  /** Binds the card. */
  async checkPhoneCode(holder: CardHolder, code: string): Promise<void> {
    await ask(BankCardService.checkPhoneCode, { ...holder, code }, { mayBeEmpty: true });
    announceCard();
  },

  /** Looks up a card whose binding got no response. */
  async findCard({ cardNumber = '' }: CardHolder) {
    const bound = await ask(BankCardService.getBankCardDetail, null, { mayBeEmpty: true });
    // The service may mask the rest.
    if (!cardNumber || bound?.cardNumber?.slice(-4) !== cardNumber.slice(-4)) return undefined;
    announceCard();
    return { result: undefined };
  },
};

/** Tells the pages that show the card or ask for one. */
function announceCard(): void {
  refreshHome();
  Message.sendMessage('ACTION_REFRESH_MYBANKPAGE', {});
}
