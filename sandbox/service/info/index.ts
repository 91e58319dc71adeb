import type { Endpoints } from '../endpoint';
import { posterAddress } from '../pictures/address';
import { about, banner, campaign, steps, stories } from './content';

/** The pages that present the service; marketing changes them without a new client. */
export const info: Endpoints = {
  '/staticPageData/getAboutKelvraData': () => ({ imageList: about }),
  '/staticPageData/getUserStoryData': () => ({
    topImage: banner('cream-living', '首席交付官', '听听他们的装修故事'),
    resourceList: stories,
    bottomImage: banner('nordic-balcony', '下一个故事，是您的家', '欢迎分享'),
  }),
  '/staticPageData/getProductServiceData': () => ({
    topImage: banner('modern-living', '产品服务', '省心、审美、省钱'),
    resourceList: stories.slice(0, 4),
    bottomImage: banner('site-check', '满意，才算交付', '轻触回到顶部'),
  }),
  '/staticPageData/getFamilyOrderServiceProcessData': () => ({
    cover: { images: [posterAddress('page', 'cream-living', '五步轻松搞定', '选择Tavora，您只需要动动嘴')] },
    nodeList: steps.map(([nodeName, copyWriter, attachCopyWriter, scene], index) => ({
      nodeName,
      copyWriter,
      attachCopyWriter,
      textStyle: index % 2 ? 2 : 1,
      images: [posterAddress('page', scene, '', '')],
    })),
  }),
  '/compare/ad/queryCompareAdInfo': ({ id }) => campaign(id),
  '/activityPage/queryActivityPageById': ({ id }) => {
    const { title, subTitle, icon, imgList, buttonInfo } = campaign(id);
    return {
      pageTitle: title,
      pageContent: { imgList },
      buttonInfo,
      shareTitle: title,
      shareSubTitle: subTitle,
      shareIcon: icon,
    };
  },
};
