import type { ReactNode } from 'react';
import type { RefreshControlProps } from 'react-native';

/** pull: not far enough yet; release: letting go refreshes; busy: refreshing. */
export type PullPhase = 'pull' | 'release' | 'busy';

export interface PullControlProps extends RefreshControlProps {
  /** How far the finger goes before letting go refreshes. */
  pullHeight?: number;
  /** Renders the header where the platform has none of its own. */
  renderHeader?: (phase: PullPhase) => ReactNode;
}
