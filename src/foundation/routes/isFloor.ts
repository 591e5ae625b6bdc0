/**
 * Whether what lies below this page is in use, and out of reach for what lies above it: a call, and a page that a
 * push has opened over another.
 */
export const isFloor = ({ name, params }: { name: string; params?: object }) =>
  name === 'Encounter' || !!(params as { isOnTop?: boolean } | undefined)?.isOnTop;
