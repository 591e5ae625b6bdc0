/** Their toggles are spelt in a way of their own. */
export const topUpNames = (type: string) => ({ type, names: { toggle: `TOOGLE_${type}_SUCCESS_ERROR` } });
