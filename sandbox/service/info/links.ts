import { jsonLink, type SampleLinks } from '../sampleLinks';

const allows = ['never ends loading'];
const imageList = ['水管横平竖直，左热右冷', '封槽前做打压试验', '水管走顶不走地'].map(
  (imageDesc, index) => ({
    imageUrl: `picture://craft/water-${index + 1}`,
    imageDesc,
  }),
);

export const links: SampleLinks = [
  'rn://decoration/AboutPage',
  { link: 'rn://decoration/AboutUsPage', allows },
  { link: 'rn://decoration/ProductServicePage', allows },
  { link: 'rn://decoration/UserStoryPage', allows },
  { link: 'rn://decoration/ServiceProcessPage', allows },
  { link: 'rn://decoration/CompareAdInfoPage?id=2', allows },
  { link: 'rn://decoration/ActivityTemplatePage?id=1', allows },
  'rn://decoration/QualityEngineeringPage',
  jsonLink('decoration/TechnologicalStandardDetailPage', {
    standardDetail: { title: '水路工艺', imageList },
  }),
];
