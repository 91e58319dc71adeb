/*
 * Loads scheme details into a calling page and opens pictures of furniture and designs at full
 * size. A picture request starts as a list of pictures, is packed into one JSON text and then goes
 * either to `AppUtils` or, on the web, to WeChat's preview or the caller's callback. The web
 * branch parses the same text again, so both branches take one kind of request.
 */
import { webPage } from '@kelvra/platform';
import { PlatformUtils } from 'pre_box';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { readJson } from '@/component/common/utils/readJson';
import type { ChangingPage } from '@/component/page';
import { type Id, payloadOf } from '@/services';
import type { BigImage } from '../../solution/lookBigImage';
import { isWeiXin } from '../../wechat/isWeiXin';
import { ProductProgramService } from '../api/ProductProgramService';
import type { Furniture } from '../types';
import type { RunPage } from './LoadingPage';
import {
  caseDetailData,
  type DetailState,
  getDesignerDetailById,
  type HardStandardState,
} from './schemeDetails';

/** Gets the pictures when a browser other than WeChat's has to show them itself. */
type WebCallback = (urls: string[]) => void;

/**
 * A picture names its address in one of three fields. The first that is neither missing nor empty
 * wins, in the order `imgUrl`, `url`, `roomUrl`: with `imgUrl` '' and `url` 'a.png' the result is
 * 'a.png'.
 */
type Picture = Partial<Record<'imgUrl' | 'url' | 'roomUrl', string | null>>;

const noCaptions = { roomName: '', roomPraise: '', brandPraise: '' };

export class CaseFurnitureActionService {
  static getDesignerDetailById = getDesignerDetailById;
  static caseDetailData = caseDetailData;

  /**
   * Any code but 1 leaves the page as it was.
   */
  static async getProgramDetailById(
    page: RunPage<DetailState>,
    orderId?: Id,
    orderType?: number,
    programId?: Id,
  ) {
    const { code, obj } = await ProductProgramService.getProgramDetailById.send({
      orderId,
      orderType,
      programId,
    });
    if (code === 1) caseDetailData(page, obj, programId);
  }

  static async queryHardStandardDetail(page: ChangingPage<HardStandardState>, programId?: Id, orderId?: Id) {
    const standard = payloadOf(
      await ProductProgramService.queryHardStandardDetail.send({ programId, orderId }),
    );
    if (standard?.spaceList) page.setState({ hardStandardList: standard.spaceList });
  }

  /**
   * Also writes to the model it is given: `lookIndex` goes back to 0, since the viewer gets just
   * this one picture.
   */
  static getSolutionGraphDesign(model: { solutionGraphicDesignUrl?: string; lookIndex?: number }): BigImage {
    model.lookIndex = 0;
    return { imgUrl: model.solutionGraphicDesignUrl, ...noCaptions };
  }

  /**
   * The name decides: without it the text is empty, whatever else is known. With a name all three
   * lines appear, and a missing size, colour or count leaves its place blank.
   */
  static constructorDesc = ({ furnitureName, itemSize, color, itemCount }: Furniture): string =>
    furnitureName
      ? `商品名称：${furnitureName}\n商品规格：${itemSize ?? ''} ${color ?? ''}\n商品个数：${itemCount ?? ''}`
      : '';

  static browseSoftFurniturePicture(
    index: number,
    pictures: readonly Picture[],
    _description?: string,
    webCallback?: WebCallback,
  ) {
    const items = pictures.map((picture) => {
      const imgUrl = picture.imgUrl || picture.url || picture.roomUrl || '';
      return { imgUrl, bigImgUrl: imgUrl, ...noCaptions };
    });
    // Called through the class and not through `this`, because `DNACaseAction` takes this method
    // over as its own static, where `this` would have no `lookBigImage`.
    CaseFurnitureActionService.lookBigImage(index, items, '方案详情-软装', webCallback);
  }

  static lookBigImage(index: number, imgListBeen: BigImage[], openFrom?: string, webCallback?: WebCallback) {
    CaseFurnitureActionService.redirectLookBigImg(
      JSON.stringify({ index, imgListBeen, openFrom }),
      webCallback,
    );
  }

  static redirectLookBigImg(requestText: string, webCallback?: WebCallback) {
    if (PlatformUtils.isWeb()) CaseFurnitureActionService.webLookBigImg(requestText, webCallback);
    else AppUtils.redirectLookBigImg(requestText);
  }

  static webLookBigImg(requestText: string, webCallback?: WebCallback) {
    const weChat = webPage.weChat();
    // Without WeChat's page object nothing opens, and `webCallback` is not called either.
    if (!weChat) return;
    const items = readJson<{ imgListBeen?: BigImage[] }>(requestText)?.imgListBeen ?? [];
    // An item without an address stays in the list as '', so the positions still match those of
    // the items.
    const urls = items.map(({ imgUrl }) => imgUrl ?? '');
    if (CaseFurnitureActionService.isWeiXin()) weChat.previewImage({ current: urls[0], urls });
    else webCallback?.(urls);
  }

  static isWeiXin = isWeiXin;
}
