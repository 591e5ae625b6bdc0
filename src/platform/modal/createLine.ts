/** How long a closed modal still occupies the screen. */
const FADE_OUT_MS = 400;

/** Calls `onTurn` once all modals that joined earlier have left. Returns the function that leaves the line. */
export type Join = (onTurn: () => void) => () => void;

export function createLine(): Join {
  let waiting: (() => void)[] = [];
  return (onTurn) => {
    function remove() {
      const wasFirst = waiting[0] === onTurn;
      waiting = waiting.filter((other) => other !== onTurn);
      if (wasFirst) waiting[0]?.();
    }
    if (waiting.push(onTurn) === 1) onTurn();
    return () => (waiting[0] === onTurn ? void setTimeout(remove, FADE_OUT_MS) : remove());
  };
}
