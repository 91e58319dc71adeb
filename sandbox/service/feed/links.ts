import type { SampleLinks } from '../sampleLinks';

const allows = ['never ends loading'];

export const links: SampleLinks = [
  { link: 'rn://home/HomeTab', allows },
  { link: 'rn://home/HomeTab', user: 'partner', allows },
  { link: 'rn://home/HomeTab', user: 'none', allows },
];
