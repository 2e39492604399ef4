/** Goes round the list, so that seeds vary without chance. */
export const pick = <List extends readonly [unknown, ...unknown[]]>(
  choices: List,
  turn: number,
): List[number] => choices[turn % choices.length];
