import { useEffect } from 'react';
import { PixelRatio } from 'react-native';
import { files } from '../device/files/nativeFiles.testing';

interface Props {
  source: { uri: string; cache?: boolean; cacheFileName: string };
  onLoadComplete(pageCount: number, path: string, firstPage: { width: number }): void;
  onScaleChanged(scale: number): void;
  onError(error: unknown): void;
}

/** Widths in points. Android fits the widest page into the view, and the others in proportion. */
export const phone = { firstPage: 0, showPage: (_width: number) => {} };

/** Like the library's view, it shows a saved file whatever it holds, and loads only one that isn't there. */
export default function Pdf({ source, onLoadComplete, onScaleChanged, onError }: Props) {
  phone.showPage = (width) => onScaleChanged(width / phone.firstPage);
  useEffect(() => {
    const path = `/cache/${source.cacheFileName}`;
    if (!source.cache || !files.has(path)) files.set(path, '%PDF');
    if (files.get(path) === '%PDF') onLoadComplete(1, path, { width: phone.firstPage * PixelRatio.get() });
    else onError(new Error('cannot create document'));
  }, []);
  return null;
}
