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
    reader.readMore();
  }, [reader]);
  return { pictures, reader };
}
