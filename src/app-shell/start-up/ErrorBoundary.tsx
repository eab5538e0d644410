import { Component, type ReactNode } from 'react';

import { splash } from '@/platform/splash/splash';
import { recordErrorLog } from '@/server-access/reporting/crashLog';

import { ErrorView } from './ErrorView';

/** Catches errors in rendering. Its button renders the app anew, from the first screen. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    recordErrorLog(error);
    // If the first screen fails, the splash would otherwise stay and cover the message.
    splash.hide();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorView onRestart={() => this.setState({ hasFailed: false })} />;
  }
}
