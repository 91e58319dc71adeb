/*
 * Describes, per feature, where and how `uploadPicture` sends a file. The profiles are functions,
 * so host, token and names are read when a caller asks for a profile, not when the module loads.
 * Some build on another by spreading it first; a key that follows the spread replaces the whole
 * value, `fields` included.
 */
import { setting } from '@kelvra/platform';
import { servers } from '../address/servers';
import type { UploadProfile } from './uploadPicture';

/**
 * Leaves out characters that are easily confused, such as I, l, O, o, 0 and 1.
 */
const NAME_CHARACTERS = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678';
const randomName = () =>
  Array.from({ length: 32 }, () => NAME_CHARACTERS[Math.floor(Math.random() * NAME_CHARACTERS.length)]).join(
    '',
  );

/** Pictures of reviews, repairs and posts. */
const appImage = (accessToken: string): UploadProfile => ({
  url: `${servers.fileHost}/file/upload`,
  headers: { accessToken },
  fields: { bucketType: 0, businessSystemName: 'o2o', sceneName: 'appImage', operatorId: 10080 },
  fileName: (isPrepared) => (isPrepared ? `${Date.now()}.jpg` : 'image'),
});

/**
 * Keeps the address and token header of `appImage`. With `checksCode` a file address is not
 * enough, the response must also carry code 200.
 */
const artwork = (accessToken: string): UploadProfile => ({
  ...appImage(accessToken),
  fields: { bucketType: 1, businessSystemName: 'arts-centre', sceneName: 'UserArt', operatorId: 10080 },
  fileName: () => 'image',
  checksCode: true,
});

/**
 * Differs from `artwork` in the bucket and the file name, and accepts any response with a file
 * address.
 */
const topicContribution = (accessToken: string): UploadProfile => ({
  ...appImage(accessToken),
  fields: { bucketType: 0, businessSystemName: 'arts-centre', sceneName: 'UserArt', operatorId: 10080 },
  fileName: () => 'image.jpg',
});

/** Demands use the file host of the build, whichever the host application names. */
const demandFile = (sceneName: string) => ({
  url: `${setting('fileHost')}/unifyfile/file/upload`,
  fields: { bucketType: 2, businessSystemName: 'o2o', sceneName, operatorId: '111' },
  checksCode: true,
});

const demand = (): UploadProfile => ({
  ...demandFile('StaticImage'),
  fileName: () => `${randomName()}.jpg`,
});

const demandSupplement = (): UploadProfile => ({
  ...demandFile('appImage'),
  // A picture without a prepared copy is sent without an extension.
  fileName: (isPrepared) => randomName() + (isPrepared ? '.jpg' : ''),
});

/**
 * These headers replace the default Content-Type of `uploadPicture`. The key order of `fields` is
 * the order of the form's parts, with the file after them.
 */
const chat = (authorization: string, sceneName: string, fileName: string): UploadProfile => ({
  url: `${servers.imUploadUrl}/unifyfile/file/upload`,
  headers: { 'Content-Type': 'multipart/form-data', Authorization: authorization },
  fields: { bucketType: '0', businessSystemName: 'im', operatorId: '88888', sceneName },
  fileName: () => fileName,
  fileType: 'multipart/form-data',
  isFileLast: true,
});

export const uploadProfiles = { appImage, artwork, topicContribution, demand, demandSupplement, chat };
