import type { SampleLinks } from '../sampleLinks';

/** Until the activities are known, another hint stands there. */
const allows = ['shows "装修有疑问，随时问小Kel"'];

export const links: SampleLinks = [
  { link: 'rn://decoration/HomePage', allows: [...allows, 'asks for no log-in'] },
  { link: 'rn://decoration/HomePage', user: 'resident', allows },
  { link: 'rn://decoration/HomePage', user: 'new', allows },
];
