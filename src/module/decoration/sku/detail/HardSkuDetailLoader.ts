import type { ChangingPage } from '@/component/page';
import type { Id } from '@/services';
import { DecorateService } from '../../decorate/DecorateService';
import type { SkuDetailRecord } from '../types';

export interface HardSkuDetailState {
  skuId?: Id;
  productType?: number;
  skuData?: SkuDetailRecord;
  showLoading: boolean;
}

export const HardSkuDetailLoader = {
  loadHardSkuDetailData(page: ChangingPage<HardSkuDetailState>): void {
    DecorateService.getSkuDetailHard(page.state.skuId, page.state.productType, ({ obj }) => {
      if (obj && page.scope.isOpen) page.setState({ showLoading: false, skuData: obj });
    });
  },
};
