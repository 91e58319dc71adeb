import { jsonLink, type SampleLinks } from '../sampleLinks';

export const links: SampleLinks = [
  'rn://decoration/DnaDetailImagePage?dnaId=8001',
  'rn://decoration/DNASingleSpaceDetailPage?dnaId=8002&roomUsageId=3&dnaRoomId=800203',
  jsonLink('decoration/SoftListWebViewPage', { url: 'site://caseFurniture?id=8001', title: '软装清单' }),
  'rn://decoration/DnaListPage',
  'rn://decoration/StoreDetailPage?storeId=8801&tenantId=88',
];
