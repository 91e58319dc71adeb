import { createContext, useContext } from 'react';
import type { Navigation } from './navigation';

export const NavigationHolder = createContext<Navigation | undefined>(undefined);

/** The enclosing screen's navigation; undefined outside of screens. */
export const useNavigation = (): Navigation | undefined => useContext(NavigationHolder);
