/** One option. The names of a list are distinct; the id is only handed back. */
export interface PickerItem<Id extends number | string = number | string> {
  id: Id;
  name: string;
  /** Where rows have one, an alphabet index leads to them. */
  letter?: string;
}
