import { jsonLink, type SampleLinks } from '../sampleLinks';

export const links: SampleLinks = [
  'rn://decoration/DnaDetailImagePage?dnaId=8001',
  'rn://decoration/DNASingleSpaceDetailPage?dnaId=8002&roomUsageId=3&dnaRoomId=800203',
  jsonLink('decoration/SoftListWebViewPage', { url: 'site://caseFurniture?id=8001', title: '软装清单' }),
  // A failed load leaves these pages with their title bars.
  { link: 'rn://decoration/OptDNACaseDetailPage?programId=3031', allows: ['blank page'] },
  { link: 'rn://decoration/WebOptDNACaseDetailPage?programId=3042', allows: ['blank page'] },
  { link: 'rn://decoration/DesignMainPage?designerId=602', allows: ['blank page'] },
  // It shows the goods of the case that the detail page has loaded.
  { link: 'rn://decoration/OptDNACaseDetailSkuListPage', allows: ['blank page'] },
  'rn://decoration/DnaListPage',
  'rn://decoration/StoreDetailPage?storeId=8801&tenantId=88',
];
