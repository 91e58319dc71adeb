import type { AlbumPicture } from '@kelvra/platform';
import { useEffect, useRef, useState } from 'react';
import { AlbumReader } from './AlbumReader';

/** The album's pictures (undefined until the first page is read) and the reader for more. */
export function useAlbum(onPhoto: (photo: AlbumPicture) => void) {
  const [pictures, setPictures] = useState<AlbumPicture[]>();
  const newest = useRef(onPhoto);
  newest.current = onPhoto;
  const [reader] = useState(
    () =>
      new AlbumReader((all, photo) => {
        setPictures(all);
        if (photo) newest.current(photo);
      }),
  );
  useEffect(() => {
    // If that fails, an empty album still offers the camera, and reads again at its end.
    reader.readMore().then(() => setPictures((read) => read ?? []));
  }, [reader]);
  return { pictures, reader };
}
