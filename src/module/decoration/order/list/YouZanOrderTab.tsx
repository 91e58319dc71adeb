import { setting } from '@kelvra/platform';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { YouZanWebView } from '@/component/web/YouZanWebView';
import { createShopSession } from '@/component/web/youZanSession';
import { MessageAction } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { looks } from '@/shared/goodsOrder/looks';

export interface YouZanOrderTab {
  resetWebView(): void;
}

interface YouZanOrderTabProps {
  /** Called with every page load: whether it is another page than the order list. */
  updateBackStatus?(isAway: boolean): void;
  ref?: Ref<YouZanOrderTab>;
}

/** The order list of our shop at the outside mall. */
export function YouZanOrderTab({ updateBackStatus, ref }: YouZanOrderTabProps) {
  const start = setting('shopOrders');
  const shop = useRef<YouZanWebView>(null);
  const [session] = useState(createShopSession);
  const resetWebView = () => shop.current?.resetYouZanWebView();
  useImperativeHandle(ref, () => ({ resetWebView }));
  useEffect(() => void session.start(), [session]);

  useMessage(MessageAction.ACTION_YON_ZAN_LOGIN, () => shop.current?.reloadData());
  useMessage(MessageAction.ACTION_YON_ZAN_LOGOUT, resetWebView);
  useMessage(MessageAction.MESSAGE_ACTION_USER_LOGIN, () => session.logIn());
  useMessage(MessageAction.MESSAGE_ACTION_USER_LOGOUT, () => session.dropLogIn());

  return (
    <YouZanWebView
      ref={shop}
      urlStr={start}
      style={looks.fill}
      onReceiveNotice={session.receiveNotice}
      onLoadingStart={({ url = '' }) => updateBackStatus?.(url !== start)}
    />
  );
}
