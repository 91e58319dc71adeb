/*
 * Turns the code of a load without content into the picture, texts and retry flag to show instead.
 * The code selects a builder function from a table, the builder receives the caller's text, and a
 * code without an entry ends in the network error face with a retry.
 */
import { type StateFaceProps, stateFaces, statePictures } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Code } from '../../common/constants/Code';
import emptyOrder from '../../res/images/order_empty.png';
import noContent from './images/icon_no_content.png';
import noPayment from './images/pay_detail_empty.png';

/** What a page that has loaded nothing shows, by the code that it was given; other codes mean no network. */
const faces: Record<number, (text?: string) => StateFaceProps> = {
  [Code.ERROR_NOCONTENT]: () => ({ picture: noContent, hint: '什么都没有，内容正在酝酿中' }),
  [Code.ERROR_NO_ORDER]: () => ({ picture: noContent, hint: '暂无最新订单' }),
  [Code.ERROR_NO_HOUSE]: () => ({
    picture: statePictures.serverError,
    title: '服务器出错，非常抱歉！',
    hint: '请联系小Kel反馈您遇到的问题',
    isRetry: true,
  }),
  [Code.ERROR_USER]: () => ({ picture: noContent, hint: '您已选择过方案' }),
  // The caller's text becomes the hint here, but the title in the payment and contract entries.
  // The other entries ignore it.
  [Code.ERROR_NO_HARD]: (hint) => ({
    picture: noContent,
    hint,
    style: { paddingHorizontal: PreDimens.p120 },
  }),
  [Code.ERROR_NO_PAY]: (title) => ({ picture: noPayment, title }),
  [Code.ERROR_NO_CONTRACT]: (title) => ({ picture: emptyOrder, title }),
};

/**
 * The spread builds a new object, so the shared network_error face is not changed by the added
 * flag.
 */
export const loadingFace = (code = 0, text?: string): StateFaceProps =>
  faces[code]?.(text) ?? { ...stateFaces.network_error, isRetry: true };
