export { PullControl as RefreshControl } from '../device/input/PullControl.web';
