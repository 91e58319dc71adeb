import { warn } from 'pre_box';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { ArrayHelper } from '@/component/common/utils/ArrayHelper';
import { ask } from '@/services';
import type { Id } from '../../house/HouseInfo';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { MainFrameService, type OrderGrade, type OwnRights } from '../../mainFrame/MainFrameService';
import type { HomeView } from '../HomeView';
import { openPage } from './openPage';

const { localFrom, homepage } = HomeFrameConst;

/** The order that the rights dialog is about. */
const shownOrder = ({ state }: HomeView): OrderGrade => ({
  orderNum: state.showRightsModalOrderId,
  gradeId: state.showRightsModalGradeId,
});

export function judgeRightPopup(page: HomeView, order: OrderGrade): void {
  if (!order.orderNum) return;
  const isNewest = page.requests.windows.follow();
  MainFrameService.judgeRightPopup(page, order, ({ obj }) => {
    if (isNewest()) page.update({ isShowRightsModal: obj?.popupFlag === 1 });
  });
}

export function cancelRightPopup(page: HomeView, order: OrderGrade): void {
  void page.scope.write(() => ask(MainFrameService.cancelRightPopup, order, { mayBeEmpty: true }), {
    once: false,
    key: 'rights',
    onError: warn,
  });
}

/** A voucher is shown once; without one the order's rights are shown. */
export function getValidVoucher(page: HomeView): void {
  const isNewest = page.requests.windows.follow();
  const showRights = () => isNewest() && judgeRightPopup(page, shownOrder(page));
  MainFrameService.getValidVoucher(
    page,
    null,
    ({ obj }) => {
      if (!obj || ArrayHelper.isJsonObjNull(obj)) showRights();
      else if (isNewest()) page.update({ voucher: obj });
    },
    showRights,
  );
}

function closeRightsModal(isCancelled: boolean, page: HomeView): void {
  page.update({ isClickSelectHouse: false, isShowRightsModal: false });
  if (isCancelled) cancelRightPopup(page, shownOrder(page));
}

function redirectLoanDetailPage(page: HomeView, loanId?: Id | null): void {
  closeRightsModal(false, page);
  openPage(page, 'LoanDetailPage', {
    orderId: page.state.showRightsModalOrderId,
    adviserMobileNum: page.state.adviserMobile ?? '',
    fromNative: false,
    fromPage: homepage,
    ...(loanId && { loanId }),
  });
}

/** The handlers of the dialog about the rights of the order's member grade. */
export const rightsModal = {
  showRightsModalNotificationAction(page: HomeView): void {
    StoredFlags.getScreenPage((isVoucherDue) => {
      if (isVoucherDue) getValidVoucher(page);
      else judgeRightPopup(page, shownOrder(page));
    });
  },

  closeRightsModal,
  redirectLoanDetailPage,
  /** The back button only hides the dialog without telling the service, so it shows again later. */
  rightsModalOnRequestClose: (page: HomeView): void => page.update({ isShowRightsModal: false }),
  rightsModalOnClose: (page: HomeView, isCancelled: boolean): void => closeRightsModal(isCancelled, page),
  rightsModalHandleSkipLoanDetailPage: redirectLoanDetailPage,
  rightsModalHandleSkipRights(page: HomeView): void {
    const { showRightsModalOrderId: orderId, showRightsModalGradeId: orderGradeId } = page.state;
    closeRightsModal(false, page);
    openPage(page, 'RightsRulePage', { orderGradeId, orderId, ...localFrom });
  },
  redirectMineRightsPage: (page: HomeView): void =>
    openPage(page, 'MineRightsPage', { orderId: page.state.showRightsModalOrderId, ...localFrom }),
  redirectAddBankCard: (page: HomeView): void =>
    openPage(page, 'AddBankCardPage', { ...localFrom, userName: page.state.bankCardDetail?.name }),
};

const isUsed = ({ consumeStatus = 0 }: NonNullable<OwnRights['loan']>) =>
  consumeStatus > 1 && consumeStatus < 5;

/** Rights that pay out money need a bank card; the owner is reminded until one is bound or the rights are used. */
export function adjustBankCard(page: HomeView): void {
  const { houseList, rightMine, bankCardDetail } = page.state;
  const rights = [rightMine?.loan, rightMine?.cash].filter((right) => !!right);
  if (!houseList.length) page.update({ isShowBindBankCardModal: false });
  else if (!rights.length) return;
  else if (rights.every(isUsed)) page.update({ isShowBindBankCardModal: false });
  else if (bankCardDetail?.name && !bankCardDetail.cardNumber) page.update({ isShowBindBankCardModal: true });
}
