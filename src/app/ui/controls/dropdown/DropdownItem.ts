export interface DropdownItem<Value extends string = string> {
  label: string;
  value: Value;
  /** Needed only where two items may have the same value. */
  key?: string;
  testID?: string;
}
