/*
 * Reads from the store whether the app is the staff one.
 */
import '../models';
import { isStaffApp } from '@/services/session/isStaffApp';
import { useStore } from '../../store';

export const useIsStaff = () => useStore(({ appModel }) => isStaffApp(appModel.appInfo));
