import { Message } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { BackController } from '@/component/BackController';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import type { PageScope } from '@/component/page/PageScope';
import { ask } from '@/services';
import { ProductProgramService } from '../../dnaCase/api/ProductProgramService';
import type { SavedHouse } from '../HomeBuildingService';
import type { Id } from '../HouseInfo';
import { type ToastPage, toastFailure } from './SubmitApartmentActionService';

export interface EditApartmentParams {
  /** Without it a new house is registered. */
  customerHouseId?: Id;
  /** What happens after saving, one of `TypeCode`; a string when a link opened the page. */
  finishAction?: number | string;
  /** Where the owner came from. */
  localFrom?: string;
}

interface FinishingPage extends ToastPage {
  props: { navigation: Navigation<EditApartmentParams> };
  readonly scope: PageScope;
  getParams(): EditApartmentParams;
}

type Follow = (page: FinishingPage, saved: SavedHouse) => void;

const openNext =
  (routeName: 'OptPayOrderPage' | 'PerfectApartmentSuccessPage'): Follow =>
  ({ props, getParams }, { orderId }) => {
    const { localFrom } = getParams();
    const fromLocal = 'PerfectApartmentPage';
    AppUtils.redirectPage(props.navigation, routeName, { orderId, fromLocal, localFrom });
  };

const actions: Record<number, Follow> = {
  [TypeCode.GO_PAY](page, saved) {
    if (page.getParams().localFrom === 'HomePage') StoredFlags.savePayFlag();
    openNext('OptPayOrderPage')(page, saved);
  },
  [TypeCode.GO_HOME]: ({ props }) => leavePage(props.navigation, { tabBar: 'after' }),
  [TypeCode.GO_TO_NEXT_PAGE]: openNext('PerfectApartmentSuccessPage'),
  [TypeCode.GO_PLAN_LIST]() {
    Message.sendMessage(TypeCode.EMIT_REFRESH_MY_DESIGN_LIST_PAGE, {});
    BackController.backNative();
  },
};

/** Shows the designs for the house, or tells the owner that they are still being made. */
async function showDesigns(page: FinishingPage, saved: SavedHouse, hasHouseType: boolean): Promise<void> {
  const { buildingId, customerHouseId, orderId } = saved;
  const { navigation } = page.props;
  const designs =
    hasHouseType &&
    (await ask(ProductProgramService.getUserSpecificProgram, {
      houseProjectId: buildingId,
      customerHouseId,
    }).catch(toastFailure(page)));
  page.scope.leave(() => {
    if (designs) AppUtils.redirectPage(navigation, 'DNACaseList', { buildingId, customerHouseId, orderId });
    else AppUtils.replacePage(navigation, 'NonApartmentPage');
  });
}

/** Navigates to where the page's opener asked to go after saving. */
export async function followHouse(
  page: FinishingPage,
  saved: SavedHouse,
  hasHouseType: boolean,
): Promise<void> {
  const action = actions[Number(page.getParams().finishAction)];
  if (action) page.scope.leave(() => action(page, saved));
  else await showDesigns(page, saved, hasHouseType);
}
