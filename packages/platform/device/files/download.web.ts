import type { Download } from './download.types';

/** Fetches a file and keeps it while the bundle runs. */
export const download: Download = async (address) => {
  const answer = await fetch(address);
  return { status: answer.status, path: URL.createObjectURL(await answer.blob()) };
};
