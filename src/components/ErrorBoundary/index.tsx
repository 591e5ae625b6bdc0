import { Component, type ReactNode } from 'react';
import { crashReports } from '@/platform/crashReports';
import { CrashPage } from './CrashPage';

export class ErrorBoundary extends Component<{ children: ReactNode }, { crash?: { error: unknown } }> {
  state: { crash?: { error: unknown } } = {};

  static getDerivedStateFromError = (error: unknown) => ({ crash: { error } });

  componentDidCatch(error: unknown) {
    crashReports.report(error);
  }

  render() {
    const { crash } = this.state;
    return crash ? (
      <CrashPage error={crash.error} onTryAgain={() => this.setState({ crash: undefined })} />
    ) : (
      this.props.children
    );
  }
}
