import { RefreshControl } from 'react-native';
import type { PullControlProps } from './PullControl.types';

/** The refresh control of a scroll view or list: here the phone's own. */
export function PullControl({ pullHeight, renderHeader, ...props }: PullControlProps) {
  return <RefreshControl {...props} />;
}
