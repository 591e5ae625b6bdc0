/** A line must not break between "6:55" and "pm", nor end with the dash of a span. */
export const withWholeTimes = (text: string) =>
  text.replace(/(:\d\d) /g, '$1\u00a0').replace(/ - (?=\d)/g, ' -\u00a0');
