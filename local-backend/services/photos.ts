import { crc32, deflateSync } from 'node:zlib';
import { LOCAL_BACKEND_ORIGIN } from '../../src/platform/stand-ins/localBackend.ts';
import type { Reply } from '../server/messages.ts';

const WIDTH = 1200;
const HEIGHT = 800;
const GROUND = 640;
const PHOTO_COUNT = 12;

// Sky, lawn, wall, roof, trim and leaves, as hexadecimal red, green and blue.
const PALETTES = [
  'cfe6f2 9cc593 f4ead8 8a4b3c ffffff 5b9468',
  'f8e3c8 a9c48a 7f9fb5 3d4c5c fdf8ee 6b8f5a',
  'dbeee9 8fbd8f e3b778 5c4a42 fffaf0 4f8a6b',
  'e2e4f4 a3c79c b9695a 44404d f7f1e8 628f62',
];
const [LAWN, WALL, ROOF, TRIM, LEAVES] = [1, 2, 3, 4, 5];

export const photoUrl = (turn: number) =>
  `${LOCAL_BACKEND_ORIGIN}/photos/${turn % PHOTO_COUNT}.png`;

/** Rows of palette indexes, each behind the filter byte that PNG asks for. */
function drawHouse(windows: number): Buffer {
  const pixels = Buffer.alloc((WIDTH + 1) * HEIGHT);
  const shape = (
    colour: number,
    x: number,
    top: number,
    height: number,
    half: (down: number) => number,
  ) => {
    for (let row = 0; row < height; row += 1) {
      const middle = (top + row) * (WIDTH + 1) + 1 + x;
      const reach = Math.round(half(row / height));
      pixels.fill(colour, middle - reach, middle + reach);
    }
  };
  const box = (colour: number, x: number, top: number, width: number, height: number) =>
    shape(colour, x, top, height, () => width / 2);
  const disc = (colour: number, x: number, top: number, size: number) =>
    shape(colour, x, top, size, (down) => size * Math.sqrt(down * (1 - down)));

  const centre = 520;
  const width = 140 * windows + 80;
  box(LAWN, WIDTH / 2, GROUND, WIDTH, HEIGHT - GROUND);
  disc(TRIM, 140, 80, 110);
  box(ROOF, 1030, 480, 28, GROUND - 480);
  disc(LEAVES, 1030, 300, 230);
  box(WALL, centre, 320, width, GROUND - 320);
  shape(ROOF, centre, 150, 170, (down) => down * (width / 2 + 40));
  for (let index = 0; index < windows; index += 1) {
    const x = centre + (index - (windows - 1) / 2) * 140;
    box(TRIM, x, 360, 76, 90);
    if (index === 1) box(ROOF, x, 500, 80, GROUND - 500);
    else box(TRIM, x, 500, 76, 90);
  }
  return pixels;
}

function uint32(value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function chunk(name: string, ...parts: Buffer[]): Buffer {
  const content = Buffer.concat([Buffer.from(name), ...parts]);
  return Buffer.concat([uint32(content.length - name.length), content, uint32(crc32(content))]);
}

/** A PNG, because a phone's image view draws no SVG. */
export function servePhoto(number: number): Reply {
  const palette = PALETTES[number % PALETTES.length] ?? '';
  const eightBitIndexed = Buffer.from([8, 3, 0, 0, 0]);
  const body = Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', uint32(WIDTH), uint32(HEIGHT), eightBitIndexed),
    chunk('PLTE', Buffer.from(palette.replaceAll(' ', ''), 'hex')),
    chunk('IDAT', deflateSync(drawHouse(2 + (number % 3)))),
    chunk('IEND'),
  ]);
  return {
    status: 200,
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
    body,
  };
}
