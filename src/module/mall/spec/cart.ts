import { Toast } from 'dovra-design';
import { outcomeOf, unknownOutcome } from '@/component/page/outcomeOf';
import { ask, failText, type Id } from '@/services';
import { ofPerson } from '@/services/session/ofPerson';
import { createModel } from '@/shell';
import { fetchToken, onlyFetchToken } from '../common/token';
import { MallService } from '../MallService';
import { addSharedModel, type Dispatch, type RootState } from '../store';

/** Lost: the service may have added them. */
const adding = ofPerson<'no' | 'yes' | 'lost'>(() => 'no');

/** The cart itself is a page of the host; the mall's pages share its count. */
export const cart = createModel({
  state: { cartNumber: 0 },
  reducers: { setCartNumber: (_, cartNumber: number) => ({ cartNumber }) },
  effects: (dispatch: Dispatch, getState: () => RootState) => ({
    /** Resolves with false when it failed. */
    async queryCartNumber(): Promise<boolean> {
      if (!(await onlyFetchToken())) {
        dispatch.cart.setCartNumber(0);
        return true;
      }
      const { code, obj } = await MallService.queryCartNumber();
      if (code === 1) dispatch.cart.setCartNumber(obj?.count ?? 0);
      return code === 1;
    },
    async addCart(goods: { goodsId?: Id; goodsAmount: number }): Promise<void> {
      if (!(await fetchToken())) return;
      if (adding.current === 'lost') Toast.info(unknownOutcome);
      if (adding.current !== 'no') return;
      adding.current = 'yes';
      // Not a `scope.write`: the open pages show nothing of the cart but its count.
      const outcome = await outcomeOf(
        () => ask(MallService.addCart, { ...goods, goodsType: 5 }, { mayBeEmpty: true }),
        {
          refresh: () => dispatch.cart.queryCartNumber(),
          isWaitedFor: () => true,
          onUnknown() {
            adding.current = 'lost';
            Toast.info(unknownOutcome);
          },
        },
      );
      adding.current = 'no';
      if (outcome.status === 'refused') Toast.info(failText(outcome.error));
      if (outcome.status !== 'done') return;
      Toast.info('加入购物车成功');
      dispatch.cart.setCartNumber(getState().cart.cartNumber + 1);
    },
  }),
});

declare module '../store' {
  interface Models {
    cart: typeof cart;
  }
}
addSharedModel({ cart });
