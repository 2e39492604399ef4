/** On a phone the system and the vendors draw their own dialogs. */
export function StandInDialogs() {
  return null;
}
