import { jsonLink, type SampleLinks } from '../sampleLinks';

const detail = (query: string) => `rn://decoration/SolutionDetailPage?${query}` as const;
const version = (number: number) => `orderId=10013633&solutionVersionId=730000000000000000${number}`;

export const links: SampleLinks = [
  'rn://decoration/ChooseExistingPlanPage?orderId=10013633',
  'rn://decoration/MyPlanRecordPage?orderId=10013633',
  'rn://decoration/MyPlanRecordPage?orderId=10013633&isNeighbourMode=true',
  'rn://decoration/MyPlanRecordPage?experienceVirtual=true',
  { link: 'rn://decoration/MyPlanRecordPage', user: 'new' },
  {
    link: 'rn://decoration/DecoratePlanGuidePage2?programId=3031&orderId=10013902',
    user: 'partner',
    // The controls of its video fade.
    allows: ['changed by'],
  },
  { link: 'rn://decoration/SolutionExcelPage?orderNum=10009871', user: 'resident' },
  { link: detail('programId=3031&orderId=10013902'), user: 'partner' },
  detail(`programId=3042&dataType=order&${version(5)}`),
  {
    link: detail(`programId=3042&${version(4)}`),
    // The hint at the house's other solution.
    allows: ['stays without "您已有一套签约方案'],
  },
  detail(`programId=3043&${version(2)}`),
  detail(`programId=3301&${version(1)}`),
  detail('programId=3032&experienceVirtual=true'),
  { link: detail('programId=3031'), app: 'tessik' },
  `rn://decoration/SolutionProgressDetailPage?programId=3042&${version(5)}`,
  jsonLink('decoration/SolutionDetailShowBigImagePage', {
    images: [
      { url: 'picture://room/nordic-living-32', index: 0, title: '客厅' },
      { url: 'picture://room/nordic-bedroom', index: 1, title: '主卧' },
    ],
    spaces: [
      { title: '客厅', num: 1, initIndex: 0 },
      { title: '主卧', num: 1, initIndex: 1 },
    ],
  }),
  'rn://decoration/ServiceListPage',
];
