import { reportCrash } from '@kelvra/platform';
import { Component, type ReactNode } from 'react';

interface SkipBrokenProps {
  /** The card's data; when it changes, rendering is tried again. */
  of: object | string;
  children?: ReactNode;
}

/** An error boundary that drops a card whose data can't be rendered; the others stay. */
export class SkipBroken extends Component<SkipBrokenProps, { broken?: unknown }> {
  state: { broken?: unknown } = {};

  componentDidCatch(error: unknown): void {
    reportCrash(error);
    this.setState({ broken: this.props.of });
  }

  render(): ReactNode {
    return this.state.broken === this.props.of ? null : this.props.children;
  }
}
