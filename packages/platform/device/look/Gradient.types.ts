import type { ColorValue, ViewProps } from 'react-native';

interface Corner {
  x: number;
  y: number;
}

export interface GradientProps extends ViewProps {
  colors: readonly ColorValue[];
  /** Where each colour stands, from 0 to 1; evenly spread without it. */
  locations?: readonly number[] | null;
  /** From 0, 0 (top left) to 1, 1 (bottom right); top to bottom without them. */
  start?: Corner;
  end?: Corner;
}
