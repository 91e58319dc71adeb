import { reportCrash } from '@kelvra/platform';
import type { ScreenProps } from 'pre_box';
import { Component, type ReactNode } from 'react';
import { unsupportedPage, useScreen } from './useScreen';

function UnsupportedPage({ navigation }: ScreenProps) {
  const Screen = useScreen(unsupportedPage);
  return Screen ? <Screen navigation={navigation} /> : null;
}

/** An error boundary: a screen that throws while rendering doesn't take the other pages down. */
export class PageGuard extends Component<ScreenProps & { children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportCrash(error);
  }

  render() {
    if (this.state.hasFailed) return <UnsupportedPage navigation={this.props.navigation} />;
    return this.props.children;
  }
}
