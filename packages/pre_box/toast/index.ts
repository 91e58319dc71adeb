export { AnimLoadingComponent } from './AnimLoadingComponent';
export { DURATION } from './DURATION';
export { PreLoading } from './PreLoading';
export { PreToast, type PreToastProps } from './PreToast';
export { Toast } from './Toast';
