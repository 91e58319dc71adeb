import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { aboutPosters, campaign, poster, productFilms, steps, storyFilms } from './content';
import { links } from './links';

/** The pages that present the service; marketing changes them without a new client. */
const handlers: Handlers = {
  '/staticPageData/getAboutKelvraData': () => ({ imageList: aboutPosters() }),
  '/staticPageData/getUserStoryData': () => ({
    topImage: poster('story-top'),
    resourceList: storyFilms(),
    bottomImage: poster('story-end'),
  }),
  '/staticPageData/getProductServiceData': () => ({
    topImage: poster('product-top'),
    resourceList: productFilms(),
    bottomImage: poster('product-end'),
  }),
  '/staticPageData/getFamilyOrderServiceProcessData': () => ({
    cover: { images: [poster('process-cover').url] },
    nodeList: steps.map(([nodeName, copyWriter, attachCopyWriter], index) => ({
      nodeName,
      copyWriter,
      attachCopyWriter,
      textStyle: index % 2 ? 2 : 1,
      images: [poster(`process-${index + 1}`).url],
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

export default feature({ handlers, links });
