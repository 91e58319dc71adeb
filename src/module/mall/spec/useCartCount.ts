import type { Navigation } from 'pre_box';
import { useRefreshed } from '@/component/load';
import { useOnReturn } from '@/component/page/useOnReturn';
import { useMessage } from '@/services/bus/useMessage';
import { store } from '../store';
import './cart';

/** Counts the cart now and whenever the page is in front again: the cart is a page of the host, and so is the log-out. */
export function useCartCount(navigation: Pick<Navigation, 'addListener'>): void {
  const countCart = useRefreshed(store.dispatch.cart.queryCartNumber);
  useMessage('action_mall_bundle_appear', countCart);
  useOnReturn(navigation, countCart);
}
