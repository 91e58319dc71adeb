export { type ButtonLook, LookButton, type LookButtonProps } from './LookButton';
export { buttonLooks, PreButton, type PreButtonProps } from './PreButton';
export { PreTouchLayout, type PreTouchLayoutProps } from './PreTouchLayout';
export { HomeTouchView, PreTouchView, type PreTouchViewProps } from './PreTouchView';
