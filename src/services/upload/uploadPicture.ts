import { postForm } from '@kelvra/platform';
import { addressOf, isUploaded, type PictureEntry, uploadUriOf } from './pictureEntry';

/** Where and how a feature uploads. */
export interface UploadProfile {
  url: string;
  headers?: Record<string, string>;
  /** Sent in the order of the keys. */
  fields: {
    bucketType: number | string;
    businessSystemName: string;
    sceneName: string;
    operatorId: number | string;
  };
  /** `isPrepared`: the entry has an `uploadUri`. */
  fileName(isPrepared: boolean): string;
  fileType?: string;
  /** The file follows the fields; by default it is the first part. */
  isFileLast?: boolean;
  /** Only a response with code 200 counts; by default any with a file address does. */
  checksCode?: boolean;
}

interface UploadedFile {
  fileUrl: string;
  fileId?: string | number;
}

interface UploadResponse {
  code?: number;
  data?: Partial<UploadedFile> | null;
}

/** Uploads one picture, voice or video. Rejects unless the file service has stored it. */
export async function uploadPicture(
  entry: PictureEntry,
  profile: UploadProfile,
  signal?: AbortSignal,
): Promise<UploadedFile> {
  const { url, fields, fileType = 'application/octet-stream' } = profile;
  const prepared = uploadUriOf(entry);
  const multipartFile = {
    uri: prepared ?? addressOf(entry),
    name: profile.fileName(prepared !== undefined),
    type: fileType,
  };
  const response = await postForm(url, {
    headers: { 'Content-Type': 'multipart/form-data;charset=utf-8', ...profile.headers },
    parts: profile.isFileLast ? { ...fields, multipartFile } : { multipartFile, ...fields },
    signal,
  });
  const { code, data }: UploadResponse = (await response.json()) ?? {};
  if (!data?.fileUrl || (profile.checksCode && code !== 200)) throw new Error(`Upload refused: code ${code}`);
  return { fileUrl: data.fileUrl, fileId: data.fileId };
}

/**
 * The stored addresses of all entries, in their order. Uploads the new ones one at a time, and rejects at the
 * first failure or once `signal` aborts.
 */
export async function uploadPictures(
  entries: readonly PictureEntry[],
  profile: UploadProfile,
  signal?: AbortSignal,
): Promise<string[]> {
  const addresses: string[] = [];
  for (const entry of entries) {
    addresses.push(
      isUploaded(entry) ? addressOf(entry) : (await uploadPicture(entry, profile, signal)).fileUrl,
    );
  }
  return addresses;
}
