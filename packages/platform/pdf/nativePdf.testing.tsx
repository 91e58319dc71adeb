import { useEffect } from 'react';
import { files } from '../device/files/nativeFiles.testing';

interface Props {
  source: { uri: string; cache?: boolean; cacheFileName: string };
  onLoadComplete(pageCount: number, path: string): void;
  onError(error: unknown): void;
}

/** Like the library's view, it shows a saved file whatever it holds, and loads only one that isn't there. */
export default function Pdf({ source, onLoadComplete, onError }: Props) {
  useEffect(() => {
    const path = `/cache/${source.cacheFileName}`;
    if (!source.cache || !files.has(path)) files.set(path, '%PDF');
    if (files.get(path) === '%PDF') onLoadComplete(1, path);
    else onError(new Error('cannot create document'));
  }, []);
  return null;
}
