import { type BundleName, bundleName } from '@kelvra/platform';
import { Press, type PressProps } from 'dovra-design/core';

const waitingTimes: Partial<Record<BundleName, number>> = { home: 200 };

export interface PreTouchViewProps extends Omit<PressProps, 'guard' | 'guardDisables' | 'pressedStyle'> {
  /** Milliseconds after a press in which the view is switched off. */
  time?: number;
  activeOpacity?: number;
}

/** A pressable area that dims. Passing `disabled` turns the double-press guard off. */
export const PreTouchView = ({
  time = waitingTimes[bundleName()] ?? 500,
  activeOpacity = 0.8,
  disabled,
  ...rest
}: PreTouchViewProps) => (
  <Press
    {...rest}
    disabled={disabled}
    guard={disabled === undefined ? time : undefined}
    guardDisables
    pressedStyle={{ opacity: activeOpacity }}
  />
);

export const HomeTouchView = (props: PreTouchViewProps) => <PreTouchView time={200} {...props} />;
