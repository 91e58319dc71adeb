import type { SampleLinks } from '../sampleLinks';

/** Nobody misses the hint at an activity. */
const allows = ['shows "装修有疑问，随时问小Kel"', 'stays without "您的城市有家装活动，问问小Kel"'];

export const links: SampleLinks = [
  { link: 'rn://decoration/HomePage', allows },
  { link: 'rn://decoration/HomePage', user: 'resident', allows },
  { link: 'rn://decoration/HomePage', user: 'new', allows },
];
