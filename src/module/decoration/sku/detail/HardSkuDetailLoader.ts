import { Toast } from 'dovra-design';
import type { ChangingPage } from '@/component/page';
import type { Id } from '@/services';
import { DecorateService } from '../../decorate/DecorateService';
import type { SkuDetailRecord } from '../types';
import { withdrawalText } from './useSoftSkuDetail';

export interface HardSkuDetailState {
  skuId?: Id;
  productType?: number;
  skuData?: SkuDetailRecord;
  showLoading: boolean;
}

export const HardSkuDetailLoader = {
  loadHardSkuDetailData(page: ChangingPage<HardSkuDetailState>): void {
    const { skuId, productType } = page.state;
    DecorateService.getSkuDetailHard(
      skuId,
      productType,
      ({ obj }) => {
        if (obj && page.scope.isOpen) page.setState({ showLoading: false, skuData: obj });
      },
      (failure) => {
        const text = withdrawalText(failure);
        if (!text || !page.scope.isOpen) return;
        Toast.info(text);
        page.setState({ showLoading: false });
      },
    );
  },
};
