// A bell that rings and then gains a badge, in the Lottie format. Lottie's field names are terse:
// `p` is a position, `s` a size or scale, `r` a rotation, `a` an anchor and `o` an opacity.

type Point = [x: number, y: number];
type Color = [red: number, green: number, blue: number];
type Keyframe = [frame: number, ...value: number[]];

const CANVAS = 2500;
const LAST_FRAME = 163;
const HANGER: Point = [1250, 560];
const BADGE: Point = [1640, 800];

const BLUE: Color = [59, 138, 222];
const PALE_BLUE: Color = [226, 238, 251];
const NAVY: Color = [4, 35, 65];
const CORAL: Color = [255, 127, 99];

const still = (value: unknown) => ({ a: 0, k: value });

function moving(...keyframes: Keyframe[]) {
  const easing = { i: { x: [0.58], y: [1] }, o: { x: [0.42], y: [0] } };
  return { a: 1, k: keyframes.map(([t, ...s]) => ({ t, s, ...easing })) };
}

const circle = (center: Point, diameter: number) => ({
  ty: 'el',
  p: still(center),
  s: still([diameter, diameter]),
});

const box = (center: Point, size: Point, radius: number) => ({
  ty: 'rc',
  p: still(center),
  s: still(size),
  r: still(radius),
});

function layer(color: Color, shapes: object[], pivot: Point, motion?: { r?: object; s?: object }) {
  const fill = { ty: 'fl', c: still([...color.map((part) => part / 255), 1]), o: still(100), r: 1 };
  return {
    ty: 4,
    ip: 0,
    op: LAST_FRAME + 1,
    st: 0,
    sr: 1,
    ks: {
      a: still(pivot),
      p: still(pivot),
      o: still(100),
      r: still(0),
      s: still([100, 100]),
      ...motion,
    },
    shapes: [...shapes, fill],
  };
}

const swing = (degrees: number) => ({
  r: moving(
    [10, 0],
    [26, degrees],
    [46, -degrees],
    [66, degrees * 0.6],
    [84, -degrees * 0.3],
    [102, 0],
  ),
});

const popIn = { s: moving([96, 0, 0], [114, 120, 120], [128, 100, 100]) };

const bell = [
  circle([1250, 640], 190),
  circle([1250, 1110], 860),
  box([1250, 1370], [860, 520], 0),
  box([1250, 1630], [1160, 190], 95),
];

const layersFromFront = [
  layer(CORAL, [circle(BADGE, 380)], BADGE, popIn),
  layer(BLUE, bell, HANGER, swing(14)),
  layer(NAVY, [circle([1250, 1770], 300)], HANGER, swing(20)),
  layer(PALE_BLUE, [circle([1250, 1250], 2300)], HANGER),
];

export const pushPromptAnimation = {
  v: '4.8.0',
  nm: 'Push prompt',
  fr: 60,
  ip: 0,
  op: LAST_FRAME,
  w: CANVAS,
  h: CANVAS,
  ddd: 0,
  assets: [],
  layers: layersFromFront.map((content, index) => ({ ind: index + 1, ...content })),
};
