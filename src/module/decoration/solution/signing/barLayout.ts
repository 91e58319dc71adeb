import { DraftError, SolutionType } from '../../decorate/DecorateConst';
import type { SolutionDetailState } from '../../decorate/models/solutionDetailState';

/** `solutionStatus` of a solution that can be signed. */
export const ON_SALE = 4;
export const Stage = { intention: 14, deposit: 15, signing: 16, delivery: 17 };
export const SubStatus = { none: 0, unsigned: 161, submitted: 162, signed: 163 };

export interface BarLayout {
  price?: number;
  /** The link "选配明细" under the price. */
  hasLink: boolean;
  /** "both" is the pill of "自助搭配" and "提交签约". */
  action?: 'both' | 'select' | 'submit' | 'pay' | 'detail';
  isSubmitDisabled?: boolean;
}

export type BarState = Pick<
  SolutionDetailState,
  | 'solutionData'
  | 'dataType'
  | 'draftData'
  | 'experienceVirtual'
  | 'draftErrorCode'
  | 'orderStatus'
  | 'orderSubStatus'
  | 'isLoan'
  | 'orderData'
  | 'orderDraft'
  | 'isLatestVersion'
>;

function signedSolutionAction({
  orderSubStatus,
  isLatestVersion,
  isLoan,
  solutionData,
}: BarState): BarLayout['action'] {
  if (orderSubStatus === SubStatus.signed || (orderSubStatus === SubStatus.submitted && !isLatestVersion))
    return 'detail';
  if (!solutionData?.showOperation) return 'submit';
  if (isLatestVersion) return 'both';
  return orderSubStatus === SubStatus.unsigned || isLoan ? 'submit' : undefined;
}

function isSubmitDisabled(
  { draftErrorCode, orderStatus, orderSubStatus }: BarState,
  action: BarLayout['action'],
): boolean {
  if (draftErrorCode === DraftError.defaultOffShelf || draftErrorCode === DraftError.selectedOffShelf)
    return true;
  const isSubmitted = orderSubStatus !== SubStatus.unsigned && orderSubStatus !== SubStatus.none;
  return action === 'both' && orderStatus === Stage.signing && isSubmitted;
}

/** What the bottom bar shows; nothing where there is no bar. */
export function barLayout(
  state: BarState,
  mode: { isActivity?: boolean; isStaff?: boolean },
): BarLayout | undefined {
  const { solutionData: solution, dataType, draftErrorCode, orderStatus, orderSubStatus } = state;
  const price = solution?.totalPrice;
  const hasDraft = !!state.draftData;
  const signable = (hasLink: boolean, action: BarLayout['action']): BarLayout => ({
    price,
    hasLink,
    action,
    isSubmitDisabled: isSubmitDisabled(state, action),
  });

  if (mode.isActivity)
    return { price, hasLink: hasDraft, action: solution?.showSignButton ? 'both' : 'select' };
  if (state.experienceVirtual)
    return {
      price: solution?.solutionTotalSalePrice,
      hasLink: hasDraft,
      action: mode.isStaff ? undefined : 'both',
    };
  if (draftErrorCode === DraftError.solutionOffShelf || draftErrorCode === DraftError.spaceOffShelf)
    return undefined;

  const isOffer = dataType === SolutionType.solution;
  if (mode.isStaff) return { price, hasLink: isOffer };
  if (orderStatus === Stage.intention || orderStatus === Stage.deposit)
    return signable(isOffer, solution?.showOperation && state.isLatestVersion ? 'both' : 'submit');
  if (orderStatus === Stage.signing && dataType === SolutionType.order) {
    return {
      price: state.orderData?.totalPrice ?? undefined,
      hasLink: orderSubStatus === SubStatus.submitted,
      action: orderSubStatus === SubStatus.signed ? 'detail' : 'pay',
    };
  }
  if (orderStatus === Stage.signing && isOffer) return signable(true, signedSolutionAction(state));
  if (orderStatus === Stage.delivery)
    return { price, hasLink: false, action: state.orderDraft ? 'detail' : undefined };
}
