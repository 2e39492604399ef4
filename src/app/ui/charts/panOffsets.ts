/** A sideways drag belongs to the chart. A drag up or down is left to the screen, which scrolls. */
export const SIDEWAYS_DRAG: [number, number] = [-4, 4];
export const SCROLLING_DRAG: [number, number] = [-16, 16];
