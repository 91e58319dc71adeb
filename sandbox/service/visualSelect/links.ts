/*
 * Lists sample links into the pages for choosing furnishings by picture. Some pages get their data
 * inside the link, so the list is a function of the world, from which the living room is read.
 */
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { askedDesign } from '../solution/designs/solutions';
import { spaceView } from '../solution/views/spaces';
import type { World } from '../World';

const detail = {
  setId: 100,
  setName: '都市简约硬装包',
  price: '935元/m²',
  style: '现代',
  lable: '全屋基装、厨卫全包、地暖',
  people: 2386,
  sellingPoints: '主材辅材人工全含，一价到底',
  picUrl: 'picture://room/modern-living',
};

/**
 * Picks just the fields that the link carries out of the full space view, which keeps the encoded
 * link short.
 */
function livingRoom(world: World) {
  const { spaceDesignId, spaceUsageName, solutionId, headImage, optionalSoftResponseList } = spaceView(
    world,
    askedDesign(304201),
  );
  // A space without optional furnishings gives an empty list. Items without a default piece are
  // dropped, and the others shrink to three fields.
  const categories = (optionalSoftResponseList ?? [])
    .filter((item) => item.furnitureDefault)
    .map(({ superKey, defaultSkuId, lastCategoryName }) => ({ superKey, defaultSkuId, lastCategoryName }));
  // The shortened list goes under the original field name.
  return { spaceDesignId, spaceUsageName, solutionId, headImage, optionalSoftResponseList: categories };
}

export const links = (world: World): SampleLinks => [
  'rn://decoration/VisualSelectPage?orderId=10013633&solutionId=3042&solutionVersionId=7300000000000000005',
  { link: 'rn://decoration/VisualSelectPage?orderId=10013902&solutionId=3031', user: 'partner' },
  'rn://decoration/VisualSelectVirtualPage',
  'rn://decoration/VisualSchemeChoosePage',
  'rn://decoration/VisualSchemeEditPage',
  'rn://decoration/VisualExperiencePage?experienceVirtual=true',
  // The address of the panorama comes from the experience page below it, so this one says that it has none.
  'rn://decoration/ScenePage',
  jsonLink('decoration/SuitDetailPage', { detail }),
  jsonLink('decoration/SpaceSoftVisualSelectionPage', { spaceDesignInfo: livingRoom(world) }),
];
