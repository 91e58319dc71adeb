import { Toast } from 'dovra-design';
import { DURATION, type Navigation } from 'pre_box';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { loadingToast, type PageScope, type WriteOptions } from '@/component/page';
import { ask, failText, type Id, ServiceError } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { HttpDecorateApi } from '../decorate/api/HttpDecorateApi';
import { holdPayment } from '../pay/paymentHold';
import { type DeliveryInfo, FamilyOrderService } from './FamilyOrderService';

/** Every `BasePage` is one; a function screen passes `{ props, scope }`. */
interface OrderPage {
  readonly props: { navigation: Pick<Navigation, 'navigate'> };
  readonly scope: PageScope;
}

const notAgreed = '确认失败,请稍后再试';
const toastFailure = (error: unknown) => Toast.info(failText(error), DURATION.LENGTH_SHORT);

type Consent = { finalOrderPrice?: number; preferentialAmount?: number | null };

/** The requests of the whole-home order pages, with the steps that follow each response. */
export class WholeOrderActionService {
  static querySoftAndHardListById(orderId: Id) {
    return ask(FamilyOrderService.querySoftAndHardListById, { orderId });
  }

  static queryFamilyOrderDetail(body: { orderId: Id; customerHouseId?: Id }) {
    return ask(FamilyOrderService.queryFamilyOrderDetail, body);
  }

  /** Resolves with every envelope, also a failed one. The orders stand in its `data`. */
  static queryMemberList() {
    return FamilyOrderService.queryMemberOrderList();
  }

  /** Confirms the scheme. Doing it again changes nothing, so a lost response counts as a failure. */
  static preConfirmSolution(
    { scope }: Pick<OrderPage, 'scope'>,
    orderId: Id,
    feedBack = '',
    options: Partial<WriteOptions<void>> = {},
  ): Promise<void> {
    const confirm = async () => {
      await ask(FamilyOrderService.preConfirmSolution, { orderId, feedBack }, { mayBeEmpty: true });
      StoredFlags.clearAdjustFlag(orderId);
      refreshHome();
      if (feedBack) Toast.info('我们会第一时间给帮您解决，Kelvra生活竭诚为您服务！', 3000);
    };
    return scope.write(confirm, { once: false, onBusy: loadingToast, onError: toastFailure, ...options });
  }

  /** Whether the customer may agree to start the work, and has not done so yet. */
  static async awaitsConsent(orderId: Id): Promise<boolean> {
    return Boolean((await ask(HttpDecorateApi.querySelectedDesign, { orderId })).confirmationFlag);
  }

  /** Agrees to start the work. */
  static demandConfirmation(
    { scope }: Pick<OrderPage, 'scope'>,
    orderId: Id,
    feedBack = '',
    options: Partial<WriteOptions<Consent>> = {},
  ): Promise<void> {
    async function consent(): Promise<Consent> {
      const envelope = await FamilyOrderService.demandConfirmation.send({ orderId, feedBack });
      const { code, obj } = envelope;
      if (code !== 1) throw new ServiceError(envelope, failText(envelope, notAgreed));
      // The service also declines with the code 1. Its text is that of a success then.
      if (!obj?.demandResult) throw new ServiceError({ ...envelope, code: 0 }, notAgreed);
      refreshHome();
      return obj;
    }
    async function find() {
      if (await WholeOrderActionService.awaitsConsent(orderId)) return undefined;
      refreshHome();
      return { result: {} };
    }
    const write = scope.write(consent, {
      once: `agree start ${orderId}`,
      onBusy: loadingToast,
      find,
      onError: toastFailure,
      ...options,
    });
    return holdPayment(orderId, write);
  }

  /** The same, and leads to the success page. */
  static newDemandConfirmation(page: OrderPage, orderId: Id, feedBack = ''): Promise<void> {
    return WholeOrderActionService.demandConfirmation(page, orderId, feedBack, {
      onSuccess: ({ finalOrderPrice, preferentialAmount }) =>
        page.scope.leave(() =>
          page.props.navigation.navigate('StartWorkConfirmSuccessPage', {
            localFrom: 'WholeDetailListPage',
            orderId,
            finalOrderPrice,
            preferentialAmount,
            showStartWorkDialog: false,
          }),
        ),
    });
  }

  /** Opens the logistics page that fits the order's shipments. */
  static queryDeliveryInfoByOrderId(page: OrderPage, orderId: Id): Promise<void> {
    const otherwise = '啊哦，获取数据失败，请稍后重试';
    return page.scope.run(
      () => ask(FamilyOrderService.queryDeliveryInfoByOrderId, { orderId }, { otherwise }),
      {
        onSuccess: (info) =>
          page.scope.leave(() => WholeOrderActionService.skipToDeliveryView(page, info, orderId)),
        onError: toastFailure,
      },
    );
  }

  static skipToDeliveryView({ props: { navigation } }: OrderPage, info: DeliveryInfo, orderId: Id): void {
    const { logisticSkipType, stateDesc, logisticCompanyCode, logisticCompanyName, logisticNum } = info;
    if (logisticSkipType === 1) navigation.navigate('MultiDeliverysPage', { orderId, logisState: stateDesc });
    if (logisticSkipType === 0)
      navigation.navigate('DeliveryDetailPage', {
        orderId,
        logisticCompanyCode,
        logisticCompanyName,
        logisticNum,
      });
  }
}
