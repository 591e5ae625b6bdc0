/**
 * Names the numbers used for the layout, role and mode props.
 */
export const layout = { grid: 0, pin: 1 } as const;
export const role = { Broadcaster: 1, Audience: 2 } as const;
export const mode = { Communication: 0, LiveBroadcasting: 1 } as const;
