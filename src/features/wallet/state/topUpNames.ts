/** "TOOGLE" is misspelt and must stay so, because other people's code relies on these action types. */
export const topUpNames = (type: string) => ({ type, names: { toggle: `TOOGLE_${type}_SUCCESS_ERROR` } });
