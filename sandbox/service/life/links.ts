import type { SampleLinks } from '../sampleLinks';

/** A visitor reads them too. */
const allows = ['asks for no log-in'];

export const links: SampleLinks = [
  // Its card of posts turns by itself.
  { link: 'rn://life/LifeHomePage', allows: [...allows, 'recovers by half: without "王静怡'] },
  'rn://life/LifeWayPage?id=2&categoryName=装修攻略',
  'rn://life/EssayDetailPage?articleId=5003',
  'rn://life/LifeArticleCommentPage?articleId=5001',
  { link: 'rn://life/NewHomeSun', allows },
  { link: 'rn://life/Home', allows },
  { link: 'rn://life/NewHomeSunRowDetail?shareOrderId=6002', allows },
  { link: 'rn://life/NewHomeSunDetail?shareOrderId=6002', allows },
  'rn://life/PublishHome',
  'rn://life/PublishCollectPage?topicId=6901',
  'rn://life/InspirationResultPage',
  {
    link: 'rn://life/SubjectDetailPage?shareOrderId=6901',
    // A share counts when the sheet opens, and again when it is done.
    allows: ['sent twice by a double tap: /shareorder/forward'],
  },
  // Both show a loading view for three seconds.
  { link: 'rn://life/TestPage', allows: ['changed by'] },
  { link: 'rn://life/TestPage2?buttonName=返回上一页', allows: ['changed by'] },
];
