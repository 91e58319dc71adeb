import { type MallSections, rowsOf } from './records';

type MallHomeState = MallSections & { isPageLoadingSuccess?: boolean };

const state: MallHomeState = {
  bannerList: [],
  artList: [],
  artistRecommendInfoList: [],
  frontCategoryInfoList: [],
};

/** What the `mallHome` models of the mall and of the home bundle have in common. */
export const mallHomeState = {
  state,
  reducers: {
    updateMailHome: (_: MallHomeState, sections: MallSections): MallHomeState => ({
      bannerList: rowsOf(sections.bannerList),
      artList: rowsOf(sections.artList),
      artistRecommendInfoList: rowsOf(sections.artistRecommendInfoList),
      frontCategoryInfoList: rowsOf(sections.frontCategoryInfoList),
      isPageLoadingSuccess: true,
    }),
  },
};
