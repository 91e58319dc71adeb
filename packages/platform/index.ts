export { afterStartUp, holdStartUp } from './afterStartUp';
export * from './bundle';
export { album } from './device/album';
export { bottomInset } from './device/bottomInset';
export { Camera } from './device/Camera';
export type { CameraHandle, CameraProps } from './device/Camera.types';
export { captureView } from './device/captureView';
export { clipboard } from './device/clipboard';
export { reportCrash, startCrashReports } from './device/crash';
export { download } from './device/download';
export { downloads } from './device/downloads';
export { focusInPlace } from './device/focusInPlace';
export { Gradient } from './device/Gradient';
export type { GradientProps } from './device/Gradient.types';
export { freeGesture, sidewaysGesture } from './device/gesture';
export { hidden } from './device/hidden';
export { isConnected } from './device/isConnected';
export { isWebAddress } from './device/isWebAddress';
export { keepsKeyboard } from './device/keepsKeyboard';
export { listsBounce } from './device/listsBounce';
export { nativeDriver } from './device/nativeDriver';
export { PullControl } from './device/PullControl';
export type { PullControlProps, PullPhase } from './device/PullControl.types';
export { postForm } from './device/postForm';
export { requestCamera } from './device/requestCamera';
export { statusBarHeight } from './device/statusBarHeight';
export { swallowClick } from './device/swallowClick';
export { textStore } from './device/textStore';
export { useIsDark } from './device/useIsDark';
export { useKeyboardHeight } from './device/useKeyboardHeight';
export { useWheel } from './device/useWheel';
export { WebFrame, type WebFrameProps } from './device/WebFrame';
export { webPage } from './device/webPage';
export type { WebViewBridge } from './device/webPage.types';
export type * from './device/weChat.types';
export type {
  Album,
  AlbumPage,
  AlbumPicture,
  BundleRoots,
  HostAdapter,
  PhoneOS,
  TextStore,
} from './host/adapter';
export type { EventName, PayloadArgument } from './host/BundleEvents';
export { Emitter, type Listener, type Subscription } from './host/emitter';
export { events } from './host/events';
export { host, phoneOS } from './host/host';
export type * from './host/modules';
export * from './routes';
export { type Settings, setting } from './settings';
