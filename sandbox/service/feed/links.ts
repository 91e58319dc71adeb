import type { SampleLinks } from '../sampleLinks';

// The bar bears the application's name until a house is known.
const allows = ['never ends loading', 'shows "Kelvra生活"'];

export const links: SampleLinks = [
  { link: 'rn://home/HomeTab', allows: [...allows, 'asks for no log-in'] },
  { link: 'rn://home/HomeTab', user: 'partner', allows },
  { link: 'rn://home/HomeTab', user: 'none', allows },
];
