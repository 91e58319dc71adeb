import { createContext } from 'react';

/** False while another page covers the caller's, which stays mounted. */
export const PageInFront = createContext(true);
