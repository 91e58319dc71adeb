import { PayloadHttpUtil, URLConst } from '@/services';
import { createModel } from '@/shell';
import { addModel, type Dispatch } from '../store';

interface MallHome {
  bannerList: object[];
  artList: object[];
  artistRecommendInfoList: object[];
  frontCategoryInfoList: object[];
  isPageLoadingSuccess?: boolean;
}

const queryArtMall = PayloadHttpUtil.operation(URLConst.paths.MAll_HOME_URL)<
  null,
  Omit<MallHome, 'isPageLoadingSuccess'>
>();

const state: MallHome = {
  bannerList: [],
  artList: [],
  artistRecommendInfoList: [],
  frontCategoryInfoList: [],
};

/** The sections of the art mall's home. */
export const mallHome = createModel({
  state,
  reducers: {
    updateMailHome: (
      _,
      { bannerList, artList, artistRecommendInfoList, frontCategoryInfoList }: MallHome,
    ): MallHome => ({
      bannerList,
      artList,
      artistRecommendInfoList,
      frontCategoryInfoList,
      isPageLoadingSuccess: true,
    }),
  },
  effects: (dispatch: Dispatch) => ({
    /** Rejects when the service refuses or can't be reached. */
    async loadMallHome(): Promise<void> {
      dispatch.mallHome.updateMailHome(await queryArtMall());
    },
  }),
});

declare global {
  interface ServiceCalls {
    homeQueryArtMall: typeof queryArtMall;
  }
}

declare module '../store' {
  interface Models {
    mallHome: typeof mallHome;
  }
}
addModel({ mallHome });
