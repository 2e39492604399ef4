import { useRef, useState } from 'react';
import { useParseError } from '@/app/frame/errors/useParseError';
import { Navigation } from '@/app/vocabulary';
import { photos } from '@/platform/photos';
import type { Photo } from '@/platform/photos/types';

/** The latest photo taken or chosen. A cancelled or failed pick keeps the one before. */
export function usePickedPhoto() {
  const { parseAndLogError } = useParseError(Navigation.UploadImage);
  const [picked, setPicked] = useState<{ photo: Photo; turn: number }>();
  const turns = useRef(0);

  function pick(picking: Promise<Photo | null>) {
    turns.current += 1;
    const turn = turns.current;
    picking.then((photo) => {
      // A photo that needs converting can arrive after a later one.
      if (photo) setPicked((held) => (held && held.turn > turn ? held : { photo, turn }));
    }, parseAndLogError);
  }

  return {
    photo: picked?.photo,
    takePhoto: () => pick(photos.take()),
    choosePhoto: () => pick(photos.choose()),
  };
}
