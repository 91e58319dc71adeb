import { isWebAddress } from '@kelvra/platform';

/** A picture as forms hold it. `uploadUri` is the copy that a picker prepared for upload. */
export type PictureEntry = string | (({ uri: string } | { url: string }) & { uploadUri?: string });

export function addressOf(entry: PictureEntry): string {
  if (typeof entry === 'string') return entry;
  return 'uri' in entry ? entry.uri : entry.url;
}

export const uploadUriOf = (entry: PictureEntry): string | undefined =>
  (typeof entry === 'object' && entry.uploadUri) || undefined;

/** Whether the picture is on the file service already. A picked one in a browser is "blob:http://…". */
export const isUploaded = (entry: PictureEntry): boolean =>
  !uploadUriOf(entry) && isWebAddress(addressOf(entry));
