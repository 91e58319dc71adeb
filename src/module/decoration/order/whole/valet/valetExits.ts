/*
 * Gathers the navigation of the valet order page in one object of functions, so the cards need not
 * know route names or parameters. `valetExits` is called with an order and closes over it; each
 * function then opens its page with the values of that order. Most are plain pushes, but choosing
 * a design first checks the house details, and going to the cashier replaces a page. `caseList` is
 * shared by the whole module and carries one flag from the scheme card to the list of designs.
 */
import type { Navigation } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { AppUtils } from '@/component/common/utils/AppUtils';
import type { Activity } from '../../promotion/Promotion';
import { ProgramOrderAction } from '../ProgramOrderAction';
import { isSoftOnly } from '../stage/orderStage';
import type { WholeOrder } from '../WholeOrder';

/**
 * Told to other pages as the place the customer came from. It is the same route name that
 * `withOrderRoute` opens, so the two must change together.
 */
const OWN_ROUTE = 'ValetWholeProjectOrderPage';

/** The list of designs only shows them until an order was seen that may choose one. */
export const caseList = { isHideSelectCase: true };

export type ValetExits = ReturnType<typeof valetExits>;

/** The pages that the valet order page opens. */
export function valetExits(
  navigation: Pick<Navigation, 'push' | 'dispatch'>,
  order: WholeOrder,
  fromName: string | undefined,
  onRefresh: () => void,
) {
  // Read once when the exits are built. A reloaded order therefore needs a new set of exits, or
  // the cashier would be given the old amounts.
  const { unpaidMoney, paidMoney, totalPrice, orderType } = order;
  const orderId = order.orderId ?? '';
  const customer = order.userInfo ?? {};
  const { buildingId, customerHouseId } = customer;
  // Common to both ways into the list of designs, so that they differ only in the flags added on
  // top.
  const designs = { buildingId, customerHouseId, orderId, stepTrack: 1, onRefresh };
  return {
    checklist: () => navigation.push('WholeListPage', { orderId }),
    chosenSolution: () =>
      navigation.push('WholeListPage', {
        orderId,
        orderType,
        programId: order.solutionOrderInfo?.solutionId,
        isFromWholeOrder: true,
      }),
    repair: () =>
      navigation.push('RepairPage', {
        caseInfo: {
          linkMan: customer.userName,
          linkMobile: customer.mobileNum,
          maintainList: [{ orderId, maintainAddress: customer.maintainAddress }],
        },
        fromName: OWN_ROUTE,
        orderId,
      }),
    // Replaces instead of pushing, unlike the other exits here. The amounts and the state are
    // passed along, so they are those of the order last loaded.
    cashier: () =>
      AppUtils.replacePage(navigation, 'OptPayOrderPage', {
        paymentInfo: { unpaidMoney, paidMoney, totalPrice },
        orderNum: order.orderNum,
        orderId,
        fromName,
        adviserMobileNum: customer.adviserMobileNum,
        orderState: order.state,
      }),
    payments: () => navigation.push('PayDetailPage', { orderId, orderNum: orderId }),
    comment: () =>
      navigation.push('CommentPage', {
        isSoft: isSoftOnly(order),
        fromName: OWN_ROUTE,
        orderId,
        fromTwoName: fromName,
      }),
    // The answer comes through a callback, so navigation happens later than the press. Complete
    // details lead to the designs with choosing enabled; incomplete ones lead to the page for
    // filling them in.
    chooseDesign: () =>
      ProgramOrderAction.getUserBuildingInfoIsComplete(order, (isComplete) => {
        if (isComplete)
          navigation.push('DNACaseList', {
            ...designs,
            isHideSelectCase: false,
            isFromWholeOrderPage: true,
          });
        else navigation.push('PerfectApartmentPage', { customerHouseId, nextStep: 1, localFrom: OWN_ROUTE });
      }),
    // `caseList` is spread at the time of the press, not when the exits are built, so a flag
    // lowered in between is respected.
    designs: () => navigation.push('DNACaseList', { ...designs, ...caseList }),
    hardProgress: () => navigation.push('HardProgressPage', { orderId }),
    softProducts: () => navigation.push('SoftOrderListPage', { orderId }),
    contracts: () => navigation.push('EContractPage', { orderId, hasMenu: true, pdfUrl: '' }),
    addBags: () => navigation.push('AddBagPage', { dataList: order.addBagInfo }),
    // Follows the house prompt that interrupts a payment; `finishAction` tells the edit page which
    // action belongs to its completion.
    completeHouse: () =>
      navigation.push('EditApartmentPage', {
        customerHouseId,
        localFrom: 'projectOrderPage',
        finishAction: TypeCode.GO_PAY,
      }),
    activities(activities: Activity[], action: 'inActivity' | 'availableActivity') {
      // Two or more activities go to the overview page, which gets only the action and the order
      // id, not the list itself.
      if (activities.length > 1)
        return navigation.push('MarketingActivityPage', { from: 'rn', action, orderId });
      // Exactly one entry is expected at this point. An empty list would throw in this
      // destructuring, so callers must check for it beforehand.
      const [{ activityId, isAvailable, isIn }] = activities;
      navigation.push('MarketingActivityDetailPage', {
        from: 'rn',
        activityId,
        orderId,
        isAvailable,
        isIn,
      });
    },
  };
}
