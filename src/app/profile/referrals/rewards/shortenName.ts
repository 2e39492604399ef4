const LONGEST_NAME = 31;

export function shortenName(name: string | null | undefined) {
  const characters = [...(name ?? '')];
  const shown = characters.slice(0, LONGEST_NAME).join('');
  return characters.length > LONGEST_NAME ? `${shown}...` : shown;
}
