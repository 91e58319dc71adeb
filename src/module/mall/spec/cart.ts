import { Toast } from 'dovra-design';
import { failText, type Id } from '@/services';
import { createModel } from '@/shell';
import { fetchToken, onlyFetchToken } from '../common/token';
import { MallService } from '../MallService';
import { addSharedModel, type Dispatch, type RootState } from '../store';

let isAdding = false;

/** The cart itself is a page of the host; the mall's pages share its count. */
export const cart = createModel({
  state: { cartNumber: 0 },
  reducers: { setCartNumber: (_, cartNumber: number) => ({ cartNumber }) },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    async queryCartNumber(): Promise<void> {
      if (!(await onlyFetchToken())) return;
      const { code, obj } = await MallService.queryCartNumber();
      if (code === 1) dispatch.cart.setCartNumber(obj?.count ?? 0);
    },
    async addCart(goods: { goodsId?: Id; goodsAmount: number }): Promise<void> {
      if (!(await fetchToken()) || isAdding) return;
      isAdding = true;
      const envelope = await MallService.addCart({ ...goods, goodsType: 5 });
      isAdding = false;
      const isAdded = envelope.code === 1;
      Toast.info(isAdded ? '加入购物车成功' : failText(envelope));
      if (isAdded) dispatch.cart.setCartNumber(getState().cart.cartNumber + 1);
    },
  }),
});

declare module '../store' {
  interface Models {
    cart: typeof cart;
  }
}
addSharedModel({ cart });
