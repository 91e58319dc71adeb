import { createContext, useContext } from 'react';
import type { Navigation } from './navigation';

export const NavigationHolder = createContext<Navigation | undefined>(undefined);

/** The navigation of the screen that the caller stands in; absent outside of screens. */
export const useNavigation = (): Navigation | undefined => useContext(NavigationHolder);
