/*
 * Sample links that open the demand record pages with different orders, records and states, some
 * of them bound to one app.
 */
import { jsonLink, type SampleLinks } from '../sampleLinks';

/**
 * Two links extend this one, naming the same record 6006 once as styleCommitRecordId and once as
 * designDemandId.
 */
const record = 'rn://decoration/NewStyleSubmitDetailPage?orderId=10013633';
const staff = 'userId=1001&createUserId=9001&source=2';
/** A floor plan that stays silent keeps its loading view for 5 s. */
const allows = ['never ends loading'];
/**
 * Travels inside the link as designResponse, in a link that carries no commitRecordId, so these
 * fields are what the page is given to show.
 */
const oldest = {
  dnaId: 8005,
  dnaName: '云山雅集',
  dnaStyle: '新中式',
  dnaHeadImage: 'picture://room/chinese-living',
  budget: '25-30万',
  remark: '父母常来小住，希望多留收纳。',
};

export const links: SampleLinks = [
  'rn://decoration/StyleSubmitRecordPage?orderId=10013633',
  'rn://decoration/StyleSubmitRecordPage?orderId=10012987',
  'rn://decoration/StyleSubmitRecordPage?orderId=10014210',
  { link: `${record}&styleCommitRecordId=6006`, allows },
  { link: `${record}&designDemandId=6006&${staff}&needConfirm=true`, app: 'orlin', allows },
  'rn://decoration/StyleSubmitDetailPage?orderId=10012987&commitRecordId=6003&taskStatus=3',
  jsonLink('decoration/StyleSubmitDetailPage', { orderId: 10012987, designResponse: oldest, taskStatus: 1 }),
  { link: 'rn://decoration/SupplementaryMaterialPage', app: 'tessik' },
  { link: `rn://decoration/DesignDemandToolPage?${staff}`, app: 'tessik' },
  jsonLink('decoration/BigImageBrowsePage', {
    title: '北欧风情',
    images: ['living', 'bedroom', 'kitchen'].map((room) => `picture://room/nordic-${room}`),
  }),
];
