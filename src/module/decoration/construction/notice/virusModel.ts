import { ask, HttpUtil } from '@/services';
import { createModel } from '@/shell';
import { addSharedModel, type Dispatch } from '../../store';

interface PropertyQuery {
  propertiesKey: string;
}

/** `propertiesValue` is JSON text. */
export const getPropertiesByKey = HttpUtil.operation('/properties/getPropertiesByKey')<
  PropertyQuery,
  { propertiesValue?: string | null }
>();

const state: { propertiesValue: { imageList?: unknown } } = { propertiesValue: {} };

/** The server property that was read last. */
export const virusModel = createModel({
  state,
  reducers: {
    setPropertiesValue: (state, propertiesValue: object) => ({ ...state, propertiesValue }),
  },
  effects: (dispatch: Dispatch) => ({
    /** Rejects after a failed read and for a malformed value, which leave the previous one in place. */
    async getPropertiesByKey(params: PropertyQuery): Promise<void> {
      const { propertiesValue } = await ask(getPropertiesByKey, params);
      dispatch.virusModel.setPropertiesValue(JSON.parse(propertiesValue ?? '') ?? {});
    },
  }),
});

declare global {
  interface ServiceCalls {
    getPropertiesByKey: typeof getPropertiesByKey;
  }
}

declare module '../../store' {
  interface Models {
    virusModel: typeof virusModel;
  }
}
addSharedModel({ virusModel });
