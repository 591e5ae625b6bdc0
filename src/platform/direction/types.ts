export interface Direction {
  /** Fixed for the life of the process. */
  isRTL: boolean;
  /** Takes effect at the next start. */
  force(rightToLeft: boolean): void;
  /** The props of the outermost view: without them `start` and `end` do not turn round in a browser. */
  rootProps: object;
  /** `textAlign` for the two sides of a text: phones turn left and right round in Arabic, a browser does not. */
  textAlign: { start: 'left' | 'right'; end: 'left' | 'right' };
}
