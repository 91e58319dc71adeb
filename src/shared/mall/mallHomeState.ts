import { listOf } from '@/services';
import type { MallSections } from './records';

const state: MallSections = {
  bannerList: [],
  artList: [],
  artistRecommendInfoList: [],
  frontCategoryInfoList: [],
};

/** What the `mallHome` models of the mall and of the home bundle have in common. */
export const mallHomeState = {
  state,
  reducers: {
    updateMailHome: (_: MallSections, sections: MallSections): MallSections => ({
      bannerList: listOf(sections.bannerList),
      artList: listOf(sections.artList),
      artistRecommendInfoList: listOf(sections.artistRecommendInfoList),
      frontCategoryInfoList: listOf(sections.frontCategoryInfoList),
    }),
  },
};
