import { createContext } from 'react';

/** False while another page lies over the caller's: a modal window left open would cover that page too. */
export const PageInFront = createContext(true);
