import { isAllowed } from '../isAllowed';

/** Whether the camera may be opened. */
export const requestCamera = (): Promise<boolean> => isAllowed('CAMERA');
