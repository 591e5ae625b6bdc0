/** Never throws and is never waited for. Parameters must not name a person or a condition. */
export type LogEvent = (
  name: string,
  parameters?: Record<string, string | number | boolean | undefined>,
) => void;
