import type { CrashReports } from './types';

/** The browser's console already shows what nobody catches. */
export const crashReports: CrashReports = {
  start() {},
  report: (error) => console.error('crash report:', error),
};
