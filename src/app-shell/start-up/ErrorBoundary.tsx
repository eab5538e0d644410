import { Component, type ReactNode } from 'react';

import { splash } from '@/platform/splash/splash';
import { recordErrorLog } from '@/server-access/reporting/crashLog';

import { ErrorView } from './ErrorView';

/** Catches what breaks while the app is drawn. Its way back draws everything anew, from the first screen. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    recordErrorLog(error);
    // The splash is still up when the first screen throws.
    splash.hide();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorView onRestart={() => this.setState({ hasFailed: false })} />;
  }
}
