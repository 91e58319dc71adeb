import { Press, type PressProps } from 'dovra-design/core';

export interface DebouncedTouchableProps
  extends Omit<PressProps, 'guard' | 'guardDisables' | 'pressedStyle' | 'disabled'> {
  /** Milliseconds after an accepted press in which further presses are ignored. */
  time?: number;
  activeOpacity?: number;
  disabled?: boolean;
  isDisabled?: boolean;
}

/** A pressable area for what must not happen twice. */
export const DebouncedTouchable = ({
  time = 500,
  activeOpacity = 0.8,
  disabled,
  isDisabled,
  ...rest
}: DebouncedTouchableProps) => (
  <Press {...rest} disabled={disabled || isDisabled} guard={time} pressedStyle={{ opacity: activeOpacity }} />
);
