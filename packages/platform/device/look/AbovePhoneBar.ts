import { createContext } from 'react';

/** True inside of what keeps clear of the phone's own bar already: a list, a sheet, a bar at the foot. */
export const AbovePhoneBar = createContext(false);
