import { phoneOS } from '@kelvra/platform';
import { Router } from 'dovra-design';
import type { ChangingPage } from '@/component/page';
import { ask, FunNativeUtils, type Id } from '@/services';
import type { WholeOrder } from '../whole/WholeOrder';
import type { Activity } from './Promotion';
import { PromotionService } from './PromotionService';

interface CarnivalState {
  dataPromotionInfo?: Activity;
  dataOrderList?: WholeOrder[];
  needMount: boolean;
}

interface ArtProduct {
  productId?: unknown;
  worksId?: unknown;
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

function artLink({ productId, worksId }: ArtProduct) {
  if (isText(productId)) return `rn://mall/ProductDetail?productId=${encodeURIComponent(productId)}`;
  if (isText(worksId)) return `rn://mall/ArtProductDetail?worksId=${encodeURIComponent(worksId)}`;
}

export class PromotionAction {
  static joinPromotion = (orderId: Id, actCodes: string[]) =>
    ask(PromotionService.joinPromotion, { orderId, actCodes }, { mayBeEmpty: true });

  static async getHomeCarnivalInfo(page: ChangingPage<CarnivalState>): Promise<void> {
    const carnival = await ask(PromotionService.getHomeCarnivalInfo, null).catch(() => undefined);
    if (!carnival || !page.scope.isOpen) return;
    const { homeCarnivalInfo, allProductOrderList } = carnival;
    page.setState({
      dataPromotionInfo: homeCarnivalInfo,
      dataOrderList: allProductOrderList,
      needMount: true,
    });
  }

  static skipToArtDetail(_page: unknown, product: ArtProduct): void {
    const link = artLink(product);
    if (!link) return;
    if (phoneOS() === 'ios') FunNativeUtils.skipToBannerDetail(link);
    else Router.push(link);
  }
}
