import { addQuery } from 'pre_box';
import { type Id, realName } from '@/component/common/house/HouseInfo';
import { FunNativeUtils, isOwnAddress, UrlDispatcher, UserSession } from '@/services';
import { routeLink } from '@/services/link/routeLink';
import { EventFunc } from '@/services/tracking';
import type { Dispatch, RootState } from '../../store';
import { CustomAction } from './CustomAction';
import { judgeOpenUrlIsPushOrAction } from './homeAdaptors';
import type { ModelInfo } from './homeState';

/** A popup closes before the page opens. */
const popupTime = 100;

const questions: Record<string, Partial<ModelInfo>> = {
  [CustomAction.PAY_DEPOSIT]: {
    title: '交定金',
    contentType: 1,
    tip: '提交详细设计需求前，需先交纳定金，如有问题，请随时联系专属客服小Kel',
    leftText: '稍后交纳',
    rightText: '好的',
  },
  [CustomAction.FEEDBACK_PROBLEM]: {
    title: '反馈问题',
    contentType: 2,
    textArea: true,
    placeholder: '请输入反馈问题',
    leftText: '取消',
    rightText: '确定',
  },
  [CustomAction.PASS_ACCEPTANCE]: {
    title: '验收',
    contentType: 1,
    tip: '新家已全部装修完工了，是否确认验收通过？',
    leftText: '暂不',
    rightText: '确认',
  },
};
const emptyQuestion: ModelInfo = {
  visible: true,
  title: '',
  contentType: 1,
  tip: '',
  textArea: false,
  placeholder: '',
  leftText: '',
  rightText: '',
};

const needsToken = (url: string) =>
  url.includes(CustomAction.WEB_STYLE_SUBMIT_DETAIL_PAGE) ||
  url.includes(CustomAction.WEB_REQUEST_DETAIL_PAGE);

/** Everything that the home feed opens. */
export function linkEffects({ homeModel: home }: Dispatch, getState: () => RootState) {
  const openAfterPopup = (url: string) => void setTimeout(() => UrlDispatcher.push(url), popupTime);

  function act(action: string): void {
    const { orderId } = getState().homeModel.houseInfo;
    if (action === CustomAction.DESIGN_DEMAND_URGED) home.designDemandUrge({ orderId });
    else if (action === CustomAction.DELIVERY_DEPOSIT_URGED) home.deliveryPlanUrge({ orderId });
    else if (Object.hasOwn(questions, action)) {
      home.setModelInfo({ ...emptyQuestion, ...questions[action], actionType: action });
    }
  }

  return {
    async pushAndAction(url?: string): Promise<void> {
      if (!url) return;
      if (judgeOpenUrlIsPushOrAction(url)) {
        act(url);
        return;
      }
      const { customerHouseId, tenantId, isThird } = getState().homeModel;
      const token = needsToken(url) && isOwnAddress(url) ? await UserSession.getToken() : undefined;
      UrlDispatcher.push(
        addQuery(url, {
          token,
          customerHouseId: customerHouseId || undefined,
          tenantId: Number(tenantId) > 0 ? tenantId : undefined,
          isThird: isThird || undefined,
        }),
      );
    },

    payDeposit(): void {
      const { orderId, customerHouseId } = getState().homeModel;
      UrlDispatcher.push(routeLink('decoration', 'OptPayOrderPage', { orderId, customerHouseId }));
    },

    goMessagePage(): void {
      FunNativeUtils.fetchTokenEvents((token) => {
        if (token) UrlDispatcher.push(routeLink('im', 'ChatRoom', { token }));
      });
      EventFunc({ name: '首页-Tavora-客服入口', id: 'action_home_custom_service' })();
    },

    goAddHousePage(): void {
      home.showOrHiddenHouseDialog(false);
      const customerName = realName(getState().homeModel.houseInfo.customerName) || undefined;
      openAfterPopup(routeLink('decoration', 'PerfectApartmentPage', { localFrom: 'home', customerName }));
    },

    /** What a partner's shop offers. */
    goThirdPartyDnaList(storeId: Id): void {
      const { tenantId, houseInfo } = getState().homeModel;
      openAfterPopup(
        routeLink('decoration', 'TaocanDnaListPage', {
          localFrom: 'home',
          storeId,
          tenantId,
          orderId: houseInfo.orderId || 0,
        }),
      );
    },
  };
}
