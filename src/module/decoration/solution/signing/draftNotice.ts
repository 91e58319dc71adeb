import { DraftError } from '../../decorate/DecorateConst';
import { DraftUtils } from '../../decorate/DraftUtils';
import type { DraftContent } from '../../decorate/types';

export interface DraftNotice {
  lead: string;
  /** Highlighted between the two. */
  marked?: string;
  tail?: string;
  /** Ends in the link to the price protection. */
  hasLink?: boolean;
}

const aboutSpaces = (names: string[], tail: string): DraftNotice => ({
  lead: '方案下的 ',
  marked: names.map((name) => `${name} `).join(''),
  tail,
});

function aboutGoods(draft: DraftContent): DraftNotice {
  const offShelf = DraftUtils.draftErrorSkuDownSpaces(draft);
  if (offShelf.length)
    return aboutSpaces(offShelf, '中存在下架商品，你可以替换为正常上架商品后再提交签约，如有疑问请联系客服');
  const misfits = DraftUtils.checkBedFitWithDraftSync(draft).spaceNameArr;
  return misfits.length ? aboutSpaces(misfits, '下的床和床垫尺寸不匹配，请联系专属客服') : { lead: '' };
}

function aboutPrice(draft: DraftContent, secondVersionNum?: number): DraftNotice {
  const change = DraftUtils.solutionChangePriceNum(draft);
  const since =
    secondVersionNum === 0
      ? '由于商品调整或价格变动，方案总价比最新上线时'
      : '由于商品调整或价格变动，方案总价比保存选配时';
  return {
    lead: `${since}${change < 0 ? '低' : '高'}了`,
    marked: String(Math.abs(change)),
    tail: '元，尽快签约可享受',
    hasLink: true,
  };
}

/** Why a draft can't be signed as it is, or how its price has moved. */
export function draftNotice(code: number, draft: DraftContent, secondVersionNum?: number): DraftNotice {
  switch (code) {
    case DraftError.solutionOffShelf:
      return { lead: '该设计方案已下架，您可以选择其他方案进行提交签约，如有疑问请联系专属客服。' };
    case DraftError.spaceOffShelf:
      return aboutSpaces(
        DraftUtils.spaceDownNameArr(draft),
        '已下架，你可以选择其他方案提交签约，如有疑问请联系客服。',
      );
    case DraftError.priceChanged:
      return aboutPrice(draft, secondVersionNum);
    default:
      return aboutGoods(draft);
  }
}
