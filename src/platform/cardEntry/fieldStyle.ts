/**
 * Gives the card entry row one size, shared by its renderings.
 */
export const fieldStyle = { width: '100%', height: 50 } as const;
