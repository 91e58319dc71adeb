import { RefreshControl } from 'react-native';
import type { PullControlProps } from './PullControl.types';

/** The refresh control of a scroll view or list; on a phone, the native one. */
export function PullControl({ pullHeight, renderHeader, ...props }: PullControlProps) {
  return <RefreshControl {...props} />;
}
