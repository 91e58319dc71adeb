import type { SampleLinks } from '../sampleLinks';

export const links: SampleLinks = [
  'rn://decoration/HomePage',
  { link: 'rn://decoration/HomePage', user: 'resident' },
  { link: 'rn://decoration/HomePage', user: 'new' },
];
