import { Component, type ReactNode } from 'react';

import { recordErrorLog } from '@/server-access/reporting/crashLog';

import { ScreenFailure } from './ScreenFailure';

interface Props {
  children: ReactNode;
}

/** One screen that fails takes no other with it and can be tried again. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error) {
    recordErrorLog(error);
  }

  private readonly retry = () => this.setState({ failed: false });

  override render() {
    if (!this.state.failed) return this.props.children;
    return <ScreenFailure onRetry={this.retry} />;
  }
}
