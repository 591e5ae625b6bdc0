/** The toggles of the top-ups are fixed names, and spelt "TOOGLE". */
export const topUpNames = (type: string) => ({ type, names: { toggle: `TOOGLE_${type}_SUCCESS_ERROR` } });
