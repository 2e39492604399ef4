/** Props that keep a part from screen readers and, in the browser, from the Tab key too. */
export const outOfReach = (isOut: boolean) => ({ 'aria-hidden': isOut, inert: isOut });
