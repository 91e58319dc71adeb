import { reportCrash } from '@kelvra/platform';
import type { ScreenProps } from 'pre_box';
import { Component, type ReactNode } from 'react';
import { BrokenPage } from '../emptyPage/BrokenPage';

interface PageGuardProps extends Pick<ScreenProps, 'navigation'> {
  /** Mounts the page anew. */
  onRetry(): void;
  children: ReactNode;
}

/** An error boundary: a screen that throws while rendering doesn't take the other pages down. */
export class PageGuard extends Component<PageGuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportCrash(error);
  }

  render() {
    const { navigation, onRetry, children } = this.props;
    return this.state.hasFailed ? <BrokenPage navigation={navigation} onRetry={onRetry} /> : children;
  }
}
