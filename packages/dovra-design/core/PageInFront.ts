import { createContext } from 'react';

/** False while another page covers the caller's: a modal left open would cover that page too. */
export const PageInFront = createContext(true);
