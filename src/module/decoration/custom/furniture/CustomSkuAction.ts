import { Toast } from 'dovra-design';
import type { PageScope } from '@/component/page';
import { ask, type Id } from '@/services';
import type { SoftSku } from '../../decorate/types';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import { SkuService } from '../../sku/SkuService';
import type { CustomNode } from '../../sku/types';

const CUSTOM_PRODUCT = 7;

interface SavingPage {
  scope: PageScope;
  updateLoadingStatus(isSaving: boolean): void;
}

export class CustomSkuAction {
  static loadMainFrame = MainFrameService.loadMainFrame;

  static queryCustomAttrs = (skuId?: Id) => ask(SkuService.queryCustomAttrs, { skuId });

  /** The new SKU is always made from the slot's default, whichever SKU the tree was loaded for. */
  static createCustomSku(
    page: SavingPage,
    base: SoftSku,
    customItemList: CustomNode[],
    done: (sku: SoftSku) => void,
  ): void {
    const { skuId, itemCount, furnitureType } = base;
    page.scope.write(() => ask(SkuService.createCustomSku, { skuId, skuCount: itemCount, customItemList }), {
      // It counts only once the design refers to it.
      once: false,
      onBusy: page.updateLoadingStatus,
      onError: () => Toast.info('提交失败，请稍后再试', 1000),
      onSuccess(created) {
        const sku = {
          skuId: created.skuId,
          price: created.kelvraPrice,
          priceDiff: created.priceDiff,
          smallImage: created.smallImage,
          imgUrl: created.image,
          furnitureName: created.skuName,
          itemCount,
          productType: CUSTOM_PRODUCT,
          furnitureType,
          appCustomizable: true,
        };
        done(sku);
      },
    });
  }
}
