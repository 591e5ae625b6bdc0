/** What a form needs of each field, to lead the user to it. */
export interface FieldHandle {
  focus(): void;
  /** Scrolls to the field, clear of a toast. `focus` does not do that, and a phone focuses only text fields. */
  comeIntoView?(): void;
}
