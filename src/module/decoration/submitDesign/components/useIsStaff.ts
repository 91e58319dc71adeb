import '../models';
import { isStaffApp } from '../../appModel';
import { useStore } from '../../store';

export const useIsStaff = () => useStore(({ appModel }) => isStaffApp(appModel.appInfo));
