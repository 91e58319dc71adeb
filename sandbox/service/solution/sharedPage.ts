/*
 * Finds the solution and version that a link's query names, deciphering the ids if the link says
 * so, and returns the title, text and pictures to show.
 */
import CryptoJS from 'crypto-js';
import { CIPHER_KEY } from '../site/cipherKey';
import type { World } from '../World';
import { ideas } from './designs/ideas';
import { designsOf, findSolution } from './designs/solutions';
import { versions } from './seeds';
import { offeredVersion } from './Version';
import { roomPictures } from './views/pictures';

function decipher(text = ''): string {
  const { TripleDES, enc, mode } = CryptoJS;
  try {
    return TripleDES.decrypt(text, enc.Utf8.parse(CIPHER_KEY.slice(0, 8)), { mode: mode.ECB }).toString(
      enc.Utf8,
    );
  } catch {
    // Text that cannot be deciphered gives an empty string, not an exception, so the lookup
    // decides what the page shows.
    return '';
  }
}

/** What a friend sees behind a shared link, and what stands in for the 3D tour. */
export function sharedPage(query: Record<string, string | undefined>, world: World) {
  const read = (name: string) => (query.encryption === 'true' ? decipher(query[name]) : query[name]);
  const solution = findSolution(read('solutionId'));
  if (!solution) return { title: '方案已下架', lines: [], pictures: [] };
  const versionId = read('solutionVersionId');
  // A saved version counts only if it belongs to this solution; otherwise the page shows the
  // solution as offered.
  const version =
    versions(world).find(
      (saved) => saved.versionId === versionId && saved.solutionId === solution.solutionId,
    ) ?? offeredVersion(solution);
  return {
    title: solution.name,
    lines: [ideas[solution.style.key].text],
    pictures: designsOf(version.rooms).flatMap((design) => roomPictures(world, design, version)),
  };
}
