import { BuildConfig } from '@/foundation/config/BuildConfig';
import { ServiceConfig } from '@/foundation/config/ServiceConfig';
import type { CrashReports } from './types';

const withSdk = (use: (sdk: typeof import('@sentry/react-native')) => void) =>
  void import('@sentry/react-native').then(use).catch(() => console.warn('Crash reports are not available'));

export const crashReports: CrashReports = {
  // The SDK itself catches script exceptions, native crashes and unhandled rejections. We set no handlers.
  start: (release) =>
    withSdk((sdk) =>
      sdk.init({
        dsn: ServiceConfig.SENTRY_DSN,
        environment: BuildConfig.environment,
        release,
        attachStacktrace: true,
        enableAutoSessionTracking: true,
        // A report holds the error and its stack. Breadcrumbs, requests and extras would hold
        // addresses, tokens and what a patient typed.
        sendDefaultPii: false,
        maxBreadcrumbs: 0,
        beforeSend: (event) => ({
          ...event,
          request: undefined,
          user: undefined,
          extra: undefined,
          breadcrumbs: undefined,
        }),
      }),
    ),
  report: (error) =>
    withSdk((sdk) =>
      sdk.captureException(error instanceof Error ? error : new Error(String(error || 'Unknown'))),
    ),
};
