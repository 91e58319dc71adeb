/*
 * Lists sample links that open the pages for submitting a design demand. An entry is a bare link,
 * or an object that adds the user, the app or the tolerated behaviour that the link needs.
 */
import type { SampleLinks } from '../sampleLinks';

/**
 * These three query fragments are joined into several links below, so changing an id here changes
 * all the links that use it.
 */
const order = 'orderId=10014210';
const design = 'dnaId=8002&styleId=2&dnaStyleName=北欧风情';
const staff = 'userId=1001&createUserId=9001&source=1';
/** A list of cases keeps its loading view after a failed first page; a floor plan that stays silent, for 5 s. */
const allows = ['never ends loading'];

/**
 * The order and task ids must match sample data; task 6005, for example, is seeded for order
 * 10013633.
 */
export const links: SampleLinks = [
  `rn://decoration/SubmitDemandGuidePage?${order}`,
  { link: `rn://decoration/SubmitDesignDemandProcess?${order}&storeId=1101`, allows },
  `rn://decoration/SubmitDesignDemandProcess?${order}`,
  'rn://decoration/SubmitDesignDemandProcess?orderId=10012987&storeId=1101',
  { link: `rn://decoration/SubmitDesignDemandProcess?${order}&${staff}`, app: 'tessik' },
  'rn://decoration/TheSecondStepComponent',
  { link: 'rn://decoration/TheThirdStepComponent', allows },
  `rn://decoration/TheThirdComplexStepComponent?${order}`,
  { link: 'rn://decoration/TheFourStepComponent', app: 'tessik' },
  {
    link: 'rn://decoration/TaocanDnaListPage?localFrom=home&storeId=8801&tenantId=88&orderId=10013902',
    user: 'partner',
    allows,
  },
  { link: `rn://decoration/DnaSubmitDesignDemandPage?${order}&${design}&storeId=1101`, allows },
  'rn://decoration/SubmitDesignSuccessPage?orderId=10013633&taskId=6005&openFrom=流程入口',
];
