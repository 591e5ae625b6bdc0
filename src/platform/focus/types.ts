/** Decides which control the keyboard and a screen reader act on. */
export interface Focus {
  /** Makes the ring around the focused control show on any background. */
  installRing(): void;
  /**
   * Moves the focus to the top of the page that shows, unless a field or a dialog has taken it already.
   * A phone finds the top by itself.
   */
  moveToPage(): void;
  /**
   * Puts the focus back into a field after the keyboard has pressed its button, which then is disabled and loses the
   * focus. On a phone nothing happens.
   */
  returnTo(field: { focus(): void } | null): void;
  /** The props that keep the focus out of a view which is still drawn but hidden behind something else. */
  outOfReach(isOut: boolean): object | undefined;
}
