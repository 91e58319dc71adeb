export { PullControl as RefreshControl } from '../device/PullControl.web';
