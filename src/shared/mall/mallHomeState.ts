import { listOf } from '@/services';
import type { MallSections } from './records';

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
      bannerList: listOf(sections.bannerList),
      artList: listOf(sections.artList),
      artistRecommendInfoList: listOf(sections.artistRecommendInfoList),
      frontCategoryInfoList: listOf(sections.frontCategoryInfoList),
      isPageLoadingSuccess: true,
    }),
  },
};
