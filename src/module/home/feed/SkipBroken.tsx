import { reportCrash } from '@kelvra/platform';
import { Component, type ReactNode } from 'react';

interface SkipBrokenProps {
  /** What the service sent for this place; other content gets another chance. */
  of: object | string;
  children?: ReactNode;
}

/** Leaves out a card that can't be drawn from what the service sent; the others stay. */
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
