/** What a form holds of each field, to lead to it. */
export interface FieldHandle {
  focus(): void;
  /** A phone gives only text fields the focus, and neither it nor a browser keeps clear of a toast. */
  comeIntoView?(): void;
}
