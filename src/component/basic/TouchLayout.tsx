/*
 * Fixes `delay` at 0, which the props type keeps callers from setting.
 */
import { PreTouchLayout, type PreTouchLayoutProps } from 'pre_box';

type TouchLayoutProps = Omit<PreTouchLayoutProps, 'delay'>;

/** `PreTouchLayout` without the double-press guard. */
export const TouchLayout = (props: TouchLayoutProps) => <PreTouchLayout {...props} delay={0} />;
