import { PreDimens, PreToast, type PreToastProps } from 'pre_box';

export type Toast = PreToast;

/** The frame's toast in a box as wide as its text. */
export const Toast = ({ style, ...rest }: PreToastProps) => (
  <PreToast {...rest} style={[{ maxWidth: PreDimens.fill_width }, style]} />
);
