import { PreToast, type PreToastProps } from 'pre_box';

export { DURATION } from 'pre_box';

export type Toast = PreToast;

/** The frame's toast in a box that takes the whole line if its text needs it. */
export const Toast = ({ style, ...rest }: PreToastProps) => (
  <PreToast {...rest} style={[{ maxWidth: '100%' }, style]} />
);
