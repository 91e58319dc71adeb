/*
 * Gives sample links to pages that several bundles share, repeating a page's link for each bundle
 * that has it.
 */
import { jsonLink, type SampleLinks } from '../sampleLinks';

/**
 * Used for NoRouterEmptyPage alone. The other pages name their bundles in lists of their own
 * below, so a new bundle may have to be added there too.
 */
const bundles = ['decoration', 'home', 'im', 'life', 'mall', 'screen', 'user'];
const showBigImgurls = ['picture://room/modern-living', 'picture://room/nordic-living'];

/** The pages of the shell and of src/component, in each bundle that registers them. */
export const links: SampleLinks = [
  jsonLink('decoration/LargePicBrowsePage', { showBigImgurls, description: '客厅' }),
  ...['decoration', 'user'].flatMap<SampleLinks[number]>((bundle) => [
    `rn://${bundle}/ModuleIndexPage`,
    jsonLink(`${bundle}/WebViewPage`, { url: 'site://WebAboutUsPage', title: '网页' }),
  ]),
  ...['decoration', 'life', 'screen'].flatMap<SampleLinks[number]>((bundle) => [
    `rn://${bundle}/CameraPicker`,
    `rn://${bundle}/Photograph`,
  ]),
  ...bundles.map<SampleLinks[number]>((bundle) => ({
    link: `rn://${bundle}/NoRouterEmptyPage`,
    allows: ['update notice', 'never ends loading'],
  })),
];
