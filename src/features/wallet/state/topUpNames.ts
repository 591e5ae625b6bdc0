/** What the slices of the top-ups have in common: their toggle's spelling, and a first-time flag that stays false. */
export const topUpNames = (type: string) =>
  ({ type, names: { toggle: `TOOGLE_${type}_SUCCESS_ERROR` }, fetchFirstTime: false }) as const;

export const NEVER_FIRST = { initial: { fetchFirstTime: false } };
