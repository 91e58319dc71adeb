import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { OverlayToast } from '@/component/toast/OverlayToast';
import type { Dispatch, RootState } from '../../store';
import { CustomAction } from './CustomAction';
import { HomeApi, type Selection } from './HomeApi';
import { requests } from './requests';
import { showMessage } from './showMessage';

/** The demonstration mode: actions of the service that move an order on while somebody looks on. */
export function demoEffects({ homeModel: home }: Dispatch, getState: () => RootState) {
  function switchDemo(isOn: boolean): void {
    CacheStorage.save(CustomAction.HOME_DEMO_VISIBLE, isOn);
    home.setDemoVisibleForStore(isOn);
  }

  return {
    /** `showToast` is set when a person asks: that also switches the mode. */
    async queryDemoQuickButton({
      orderId,
      customerHouseId,
      showToast,
    }: Selection & { showToast: boolean }): Promise<void> {
      const isNewest = requests.demoButtons.begin();
      const wasOn = getState().homeModel.demoVisible;
      OverlayToast.loading();
      const { code, obj, ext } = await HomeApi.queryDemoQuickButton({ orderId, customerHouseId });
      OverlayToast.stop();
      if (!isNewest()) return;
      home.setDemoButtonInfo((code === 1 && obj) || {});
      if (code === 1) {
        home.setDemoButtonInfoErrorInfo('');
      } else if (ext?.msg) {
        home.setDemoButtonInfoErrorInfo(ext.msg);
        switchDemo(false);
      }
      if (wasOn && showToast) {
        OverlayToast.info('演示功能关闭');
        switchDemo(false);
      } else if (code === 1 || ext?.msg) {
        home.setDemoVisibleForCacheAndStore(showToast);
      }
    },

    setDemoVisibleForCacheAndStore(isAsked: boolean): void {
      if (!isAsked) return;
      const { demoButtonErrorInfo } = getState().homeModel;
      OverlayToast.info(demoButtonErrorInfo || '演示功能开启');
      if (!demoButtonErrorInfo) switchDemo(true);
    },

    async demoQuickButtonPost({ url, jsonObj }: { url: string; jsonObj: object }): Promise<void> {
      OverlayToast.loading();
      const answer = await HomeApi.demoQuickButtonPost(url, jsonObj);
      OverlayToast.stop();
      showMessage(answer);
      if (answer.code === 1) home.queryUserHouseList(true);
    },
  };
}
