export interface CrashReports {
  /** From here on script exceptions, native crashes and unhandled errors are reported. */
  start(release: string): void;
  report(error: unknown): void;
}
