import { Component, type ErrorInfo, type ReactNode } from 'react';

import { ErrorScreen } from '@/Components/ErrorScreen';
import { crashReporting } from '@/Device/crashReporting';
import { lifecycle } from '@/Device/lifecycle';

type State = { error: Error | null; componentStack: string };
const initialState: State = { error: null, componentStack: '' };

/** Shows a way back when a component fails while it is drawn. */
export class CatchJSError extends Component<{ children: ReactNode }, State> {
  override state = initialState;
  hasRetried = false;

  static getDerivedStateFromError(error: Error): Partial<State> {
    return { error };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    crashReporting.recordError(error);
    // It may have failed while the app was still starting.
    lifecycle.hideSplash();
    this.setState({ componentStack: componentStack ?? '' });
  }

  /** What fails again may lie in what was loaded at the start. */
  retry = () => {
    if (this.hasRetried) void lifecycle.restart();
    else this.setState(initialState);
    this.hasRetried = true;
  };

  override render() {
    const { error, componentStack } = this.state;
    if (!error) return this.props.children;
    return <ErrorScreen error={error} componentStack={componentStack} onRetry={this.retry} />;
  }
}
