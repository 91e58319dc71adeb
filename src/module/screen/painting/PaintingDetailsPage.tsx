/*
 * Loads one painting and ties together showing, collecting, buying and pushing it. The loaded
 * detail and the payment result combine into isOwned, and pushOffer turns that and the list of
 * screens into what the bottom button does. A purchase made here counts at once through
 * payment.result, before the refresh handed to usePayment brings the new detail. Sheets and
 * dialogs stand beside LoadView, so their mounting does not depend on the state of the load.
 */
import { Toast } from 'dovra-design';
import type { Navigation, ScreenProps } from 'pre_box';
import { LoadView, useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import type { Id } from '@/services';
import { ScreenPage } from '../components/ScreenPage';
import { BottomButton } from '../components/WideButton';
import { pushRoads } from '../push/pushRoads';
import { usePush } from '../push/usePush';
import type { PurchasedPainting, Screen } from '../records';
import { ScreenImages } from '../ScreenImages';
import { GalleryService } from '../service/GalleryService';
import { FirstFigure } from './blocks';
import { PaintingBaseInfo } from './PaintingBaseInfo';
import { PaintingBody } from './PaintingBody';
import { PayResultModal } from './PayResultModal';
import { pushOffer, withPrice } from './pushOffer';
import { ArtPaySheet } from './sheets';
import { usePayment } from './usePayment';

export interface PaintingParams {
  artId: Id;
  /** The purchase, when the purchased list opens the page. */
  item?: PurchasedPainting;
}

function PaintingDetails({ navigation, artId, item }: PaintingParams & { navigation: Navigation<object> }) {
  const scope = usePageScope();
  const detail = useLoad(() => GalleryService.queryScreenSimple(artId), [artId], {
    isEmpty: ({ resourceDetail }) => !resourceDetail,
  });
  const push = usePush(pushRoads.painting, (macIdList, onSending) => {
    onSending();
    return GalleryService.pushScreen(artId, macIdList);
  });
  const payment = usePayment(artId, detail.refresh);

  // Until the load succeeds the defaults apply: a painting with nothing but an artId has no
  // artName, so pushOffer gives undefined and the push button stays hidden.
  const {
    resourceDetail: painting = { artId },
    isCollect = false,
    buy,
    sendCount,
  } = (detail.status === 'success' && detail.data) || {};
  const isPaidNow = payment.result === 'paid';
  // With buy true but an overdue item from the purchased list this is false, so the painting
  // counts as not bought. A payment that has just come through overrides both.
  const isOwned = isPaidNow || Boolean(buy && !item?.overdue);
  const offerWith = (screens: Screen[]) => pushOffer(painting, { hasScreens: screens.length > 0, isOwned });

  // The offer is worked out anew from the screens delivered at the press, which may differ from
  // push.screens at the last render. Only 'pay' asks first; 'bind' and 'push' both go on to
  // pushTo, and no offer does nothing.
  const startPush = () =>
    push.withScreens((screens) => {
      const offer = offerWith(screens);
      if (offer === 'pay') {
        push.ask({
          text: '该画作需要付费后才可以推送到屏幕，一次购买可多次享受，是否现在去购买？',
          buttons: [['再想想'], [withPrice(painting, ' 购买'), payment.open]],
        });
      } else if (offer) push.pushTo(screens);
    });

  // The result sheet closes first, so it does not cover what the push opens. isPaidNow has already
  // made isOwned true here, so an artType 1 painting is not offered for payment again.
  const pushAfterPaying = () => {
    payment.close();
    startPush();
  };

  const collect = () =>
    scope.write(() => GalleryService.worksCollection(artId, isCollect), {
      once: false,
      onSuccess() {
        // Flips the flag in the loaded data once the service has accepted the change, which spares
        // a reload.
        detail.setData((data) => ({ ...data, isCollect: !isCollect }));
        Toast.info(isCollect ? '取消收藏成功' : '收藏成功，您可在“我的画屏-收藏”中查看此次收藏的作品');
      },
    });

  return (
    <>
      <LoadView {...detail}>
        {(data) => (
          <PaintingBody navigation={navigation} detail={data}>
            <FirstFigure data={painting} />
            <PaintingBaseInfo
              data={painting}
              coll={isCollect}
              sendCount={sendCount}
              buy={isOwned}
              collection={collect}
              goBuy={payment.open}
            />
          </PaintingBody>
        )}
      </LoadView>
      {offerWith(push.screens) ? (
        <BottomButton title="推送画屏" icon={ScreenImages.for_screen} onPress={startPush} />
      ) : null}
      <ArtPaySheet
        data={painting}
        visible={payment.step === 'choosing'}
        onClose={payment.close}
        actionButton={payment.pay}
      />
      <PayResultModal
        visible={payment.step === 'result'}
        result={payment.result}
        onClose={payment.close}
        action={isPaidNow ? pushAfterPaying : payment.payAgain}
      />
      {push.dialogs}
    </>
  );
}

export default function PaintingDetailsPage(props: ScreenProps<PaintingParams>) {
  const { navigation } = props;
  // Without an artId only the page frame is drawn, and nothing is loaded.
  const { artId, item } = paramsOf(props);
  return (
    <ScreenPage navigation={navigation} title="作品详情" isGrey>
      {artId ? <PaintingDetails navigation={navigation} artId={artId} item={item} /> : null}
    </ScreenPage>
  );
}
