/** A line must not break between "6:55" and "pm", nor end with the dash of a span. */
export const withWholeTimes = (text: string) =>
  // After a dash a line may break even before a no-break space: only the word joiner forbids it.
  text.replace(/(:\d\d) /g, '$1\u00a0').replace(/ - (?=\d)/g, ' -\u2060\u00a0');
