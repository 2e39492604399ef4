/**
 * Props for a control that must not take the focus from a field. A browser moves the focus when the
 * mouse goes down, so a control that goes away on blur would be gone before its click. Phones
 * never send this event.
 */
export const KEEP_FIELD_FOCUS: object = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};
