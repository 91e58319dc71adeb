import { PreTouchLayout, type PreTouchLayoutProps } from 'pre_box';

export type TouchLayoutProps = Omit<PreTouchLayoutProps, 'delay'>;

/** The frame's press area without its waiting time: every press counts. */
export const TouchLayout = (props: TouchLayoutProps) => <PreTouchLayout {...props} delay={0} />;
