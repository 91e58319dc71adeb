import { PreToast, type PreToastProps } from 'pre_box';

export { DURATION } from 'pre_box';

export type ToastView = PreToast;

/** A toast inside a page or sheet, shown through its ref. Elsewhere use `Toast` of 'dovra-design'. */
export const ToastView = ({ style, ...rest }: PreToastProps) => (
  <PreToast {...rest} style={[{ maxWidth: '100%' }, style]} />
);
