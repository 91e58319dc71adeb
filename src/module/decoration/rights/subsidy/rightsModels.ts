import type { PageState } from 'dovra-design';
import type { ResponseEnvelope } from 'pre_box';
import { ask, failText } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../../store';
import { type OfOrder, type OrderRights, type PublicityRights, SubsidyApi } from './SubsidyApi';

interface Indicated {
  pageIndicator: PageState;
}

const loading: Indicated = { pageIndicator: { status: 'loading' } };

function indicatorOf(envelope: ResponseEnvelope): PageState {
  if (envelope.code === -1) return { status: 'network_error' };
  return envelope.code === 1 && envelope.obj
    ? { status: 'success' }
    : { status: 'business_error', message: failText(envelope) };
}

const recordReducers = <State extends Indicated>(initial: State) => ({
  setState: (state: State, patch: Partial<State>): State => ({ ...state, ...patch }),
  updatePageIndicator: (state: State, envelope: ResponseEnvelope): State => ({
    ...state,
    pageIndicator: indicatorOf(envelope),
  }),
  cleanData: (): State => initial,
});

const publicityState = { ...loading, publicityRights: {} as PublicityRights };

export const publicityRightsModel = createModel({
  state: publicityState,
  reducers: recordReducers(publicityState),
  effects: (dispatch: Dispatch, _, requests) => ({
    async queryRightsPublicityInfo(params: OfOrder): Promise<void> {
      const isNewest = requests.begin();
      dispatch.publicityRightsModel.setState(loading);
      const envelope = await SubsidyApi.queryRightsPublicityInfo(params);
      if (!isNewest()) return;
      if (envelope.code === 1 && envelope.obj)
        dispatch.publicityRightsModel.setState({ publicityRights: envelope.obj });
      dispatch.publicityRightsModel.updatePageIndicator(envelope);
    },

    /** Loads again behind the content, which a payment may have changed. Resolves with false when it failed. */
    async refresh(params: OfOrder): Promise<boolean> {
      const isSameOrder = requests.follow();
      const { code, obj } = await SubsidyApi.queryRightsPublicityInfo(params);
      if (!isSameOrder()) return true;
      if (code !== 1 || !obj) return false;
      dispatch.publicityRightsModel.setState({ publicityRights: obj });
      return true;
    },
  }),
});

const orderState = { ...loading, orderRights: {} as OrderRights, moneyHideStatus: false };

export const orderRightsModel = createModel({
  state: orderState,
  reducers: {
    ...recordReducers(orderState),
    setMoneyHideStatus: (state, moneyHideStatus: boolean) => ({ ...state, moneyHideStatus }),
  },
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => ({
    async queryMineRights(params: OfOrder): Promise<void> {
      const isNewest = requests.begin();
      dispatch.orderRightsModel.setState(loading);
      const envelope = await SubsidyApi.queryMineRights(params);
      if (!isNewest()) return;
      const { code, obj } = envelope;
      if (code === 1 && obj)
        dispatch.orderRightsModel.setState({ orderRights: obj, moneyHideStatus: !!obj.moneyHideStatus });
      dispatch.orderRightsModel.updatePageIndicator(envelope);
    },

    /** Loads again behind the content. The mask stays, since its button may be pressed meanwhile. */
    async refresh(params: OfOrder): Promise<boolean> {
      const isSameOrder = requests.follow();
      const { code, obj } = await SubsidyApi.queryMineRights(params);
      if (!isSameOrder()) return true;
      if (code !== 1 || !obj) return false;
      dispatch.orderRightsModel.setState({ orderRights: obj });
      return true;
    },

    async readMoneyHideStatus(params: OfOrder): Promise<void> {
      const isSameOrder = requests.follow();
      const { code, obj } = await SubsidyApi.queryMineRights(params);
      if (code === 1 && obj && isSameOrder())
        dispatch.orderRightsModel.setMoneyHideStatus(!!obj.moneyHideStatus);
    },

    /** Rejects when the service has not confirmed it. */
    async updateMoneyHideStatus(params: OfOrder): Promise<void> {
      const isSameOrder = requests.follow();
      await ask(SubsidyApi.updateMoneyHideStatus, params, { mayBeEmpty: true });
      if (isSameOrder())
        dispatch.orderRightsModel.setMoneyHideStatus(!getState().orderRightsModel.moneyHideStatus);
    },
  }),
});

declare module '../../store' {
  interface Models {
    publicityRightsModel: typeof publicityRightsModel;
    orderRightsModel: typeof orderRightsModel;
  }
}
addModel({ publicityRightsModel, orderRightsModel });
