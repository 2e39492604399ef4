import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { Photo, Photos } from './types';

const SVG = 'image/svg+xml';

/** A drawn identity card. The local backend asks again for one that is blurred. */
function specimen(caption: string, isBlurred: boolean): Photo {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="240">
    ${isBlurred ? '<filter id="soft"><feGaussianBlur stdDeviation="4"/></filter>' : ''}
    <rect width="320" height="240" fill="#8d7b68"/>
    <g ${isBlurred ? 'filter="url(#soft)"' : ''} fill="#9fb3bd">
      <rect x="24" y="36" width="272" height="168" rx="12" fill="#f4f7f8"/>
      <circle cx="84" cy="116" r="22"/>
      <path d="M46 180a38 38 0 0 1 76 0zM144 100h128v10H144zM144 126h96v10h-96zM144 152h112v10H144z"/>
      <text x="44" y="70" font-family="sans-serif" font-size="16" fill="#33474f">${caption}</text>
    </g>
  </svg>`;
  return { uri: `data:${SVG};base64,${btoa(drawing)}`, type: SVG };
}

async function pick(title: string, caption: string) {
  const choice = await askInDialog({
    title,
    choices: ['Clear photo', 'Blurred photo', 'Cancel', 'Fail'],
  });
  if (choice === 'Fail') throw new Error(`${title} failed`);
  return choice === 'Cancel' ? null : specimen(caption, choice === 'Blurred photo');
}

/** As on a phone, every shot is a new picture, while the library gives the same ones again. */
export const photos: Photos = {
  async take() {
    standIns.record('photos.take');
    return pick('Camera', `SPECIMEN ${standIns.callsTo('photos.take').length}`);
  },

  async choose() {
    standIns.record('photos.choose');
    return pick('Photo library', 'SPECIMEN');
  },
};
