/** One option of a picker. Options are told apart by their names; the id is only handed back. */
export interface PickerItem<Id extends number | string = number | string> {
  id: Id;
  name: string;
  /** If options have a letter, an alphabet index beside the list leads to them. */
  letter?: string;
}
