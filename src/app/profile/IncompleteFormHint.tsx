import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';

/** Stands by the Save button, because the field at fault may be scrolled out of view. */
export function IncompleteFormHint() {
  return (
    <TextInputHint unmask isError style={{ textAlign: 'center' }}>
      all required fields must be completed
    </TextInputHint>
  );
}
