/** What a developer, or a journey, can reach in the browser build. Phones offer none of it. */
export interface Workbench {
  /** The address asks for the page of components. */
  showsComponents: boolean;
  /** The address asks for a signed-in user's tabs at once. */
  skipsSplash: boolean;
  /** Puts handles under the global `vireta`. */
  expose(handles: object): void;
}
