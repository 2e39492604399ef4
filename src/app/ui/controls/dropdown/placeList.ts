import type { LayoutRectangle } from 'react-native';

const GAP = 4;

export type OpenDirection = 'TOP' | 'BOTTOM' | 'AUTO';

interface ListRequest {
  /** The box that the list belongs to, in window coordinates. */
  box: LayoutRectangle;
  /** The part of the window that no system bar or keyboard covers. */
  room: { top: number; bottom: number; right: number };
  height: number;
  minWidth: number;
  direction: OpenDirection;
}

/** Where a list opens: on the side asked for, unless it would be cut off and the other has more room. */
export function placeList({ box, room, height, minWidth, direction }: ListRequest) {
  const belowStart = Math.max(box.y + box.height + GAP, room.top);
  const aboveEnd = Math.min(box.y - GAP, room.bottom);
  const below = room.bottom - belowStart;
  const above = aboveEnd - room.top;

  const opensAbove =
    direction === 'TOP' ? above >= Math.min(height, below) : below < Math.min(height, above);
  const shownHeight = Math.min(height, opensAbove ? above : below);
  const width = Math.max(box.width, minWidth);

  return {
    top: opensAbove ? aboveEnd - shownHeight : belowStart,
    left: Math.min(box.x, room.right - width),
    width,
    height: shownHeight,
  };
}
