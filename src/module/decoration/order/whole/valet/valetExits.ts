import type { Navigation } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { AppUtils } from '@/component/common/utils/AppUtils';
import type { Activity } from '../../promotion/Promotion';
import { ProgramOrderAction } from '../ProgramOrderAction';
import { isSoftOnly } from '../stage/orderStage';
import type { WholeOrder } from '../WholeOrder';

const OWN_ROUTE = 'ValetWholeProjectOrderPage';

/** The list of designs only shows them until an order was seen that may choose one. */
export const caseList = { isHideSelectCase: true };

export type ValetExits = ReturnType<typeof valetExits>;

/** The pages that the valet order page opens. */
export function valetExits(
  navigation: Pick<Navigation, 'navigate' | 'dispatch'>,
  order: WholeOrder,
  fromName: string | undefined,
  onRefresh: () => void,
) {
  const { unpaidMoney, paidMoney, totalPrice, orderType } = order;
  const orderId = order.orderId ?? '';
  const customer = order.userInfo ?? {};
  const { buildingId, customerHouseId } = customer;
  const designs = { buildingId, customerHouseId, orderId, stepTrack: 1, onRefresh };
  return {
    checklist: () => navigation.navigate('WholeListPage', { orderId }),
    chosenSolution: () =>
      navigation.navigate('WholeListPage', {
        orderId,
        orderType,
        programId: order.solutionOrderInfo?.solutionId,
        isFromWholeOrder: true,
      }),
    repair: () =>
      navigation.navigate('RepairPage', {
        caseInfo: {
          linkMan: customer.userName,
          linkMobile: customer.mobileNum,
          maintainList: [{ orderId, maintainAddress: customer.maintainAddress }],
        },
        fromName: OWN_ROUTE,
        orderId,
      }),
    cashier: () =>
      AppUtils.replacePage(navigation, 'OptPayOrderPage', {
        paymentInfo: { unpaidMoney, paidMoney, totalPrice },
        orderNum: order.orderNum,
        orderId,
        fromName,
        adviserMobileNum: customer.adviserMobileNum,
        orderState: order.state,
      }),
    payments: () => navigation.navigate('PayDetailPage', { orderId, orderNum: orderId }),
    comment: () =>
      navigation.navigate('CommentPage', {
        isSoft: isSoftOnly(order),
        fromName: OWN_ROUTE,
        orderId,
        fromTwoName: fromName,
      }),
    chooseDesign: () =>
      ProgramOrderAction.getUserBuildingInfoIsComplete(order, (isComplete) => {
        if (isComplete)
          navigation.navigate('DNACaseList', {
            ...designs,
            isHideSelectCase: false,
            isFromWholeOrderPage: true,
          });
        else
          navigation.navigate('PerfectApartmentPage', { customerHouseId, nextStep: 1, localFrom: OWN_ROUTE });
      }),
    designs: () => navigation.navigate('DNACaseList', { ...designs, ...caseList }),
    hardProgress: () => navigation.navigate('HardProgressPage', { orderId }),
    softProducts: () => navigation.navigate('SoftOrderListPage', { orderId }),
    contracts: () => navigation.navigate('EContractPage', { orderId, hasMenu: true, pdfUrl: '' }),
    addBags: () => navigation.navigate('AddBagPage', { dataList: order.addBagInfo }),
    completeHouse: () =>
      navigation.navigate('EditApartmentPage', {
        customerHouseId,
        localFrom: 'projectOrderPage',
        finishAction: TypeCode.GO_PAY,
      }),
    activities(activities: Activity[], action: 'inActivity' | 'availableActivity') {
      if (activities.length > 1)
        return navigation.navigate('MarketingActivityPage', { from: 'rn', action, orderId });
      const [{ activityId, isAvailable, isIn }] = activities;
      navigation.navigate('MarketingActivityDetailPage', {
        from: 'rn',
        activityId,
        orderId,
        isAvailable,
        isIn,
      });
    },
  };
}
