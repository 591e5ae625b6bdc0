/** Where the keyboard and a screen reader stand. */
export interface Focus {
  /** Makes the ring around the focused control show on every ground. */
  installRing(): void;
  /**
   * Goes to the top of the page that shows, unless a field or a dialog has taken the focus already.
   * A phone finds the top by itself.
   */
  moveToPage(): void;
  /** Back into a field whose button the keyboard has pressed, and which is disabled by that. A phone stays where it is. */
  returnTo(field: { focus(): void } | null): void;
  /** The props of a view that stays drawn while something else lies over it. */
  outOfReach(isOut: boolean): object | undefined;
}
