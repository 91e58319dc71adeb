import type { Download } from './download.types';

/** Fetches a file and keeps it until it is removed. */
export const download: Download = async (address) => {
  const answer = await fetch(address);
  const path = URL.createObjectURL(await answer.blob());
  return { status: answer.status, path, remove: () => URL.revokeObjectURL(path) };
};
