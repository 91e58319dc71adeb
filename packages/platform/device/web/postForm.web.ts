/*
 * Posts a form from the browser: files are first fetched from their `uri` into memory, then
 * everything goes out in one request. One signal ends both the reading and the sending.
 */
import type { FormFile, PostForm } from './postForm.types';

async function read({ uri, name, type }: FormFile, signal?: AbortSignal): Promise<File> {
  const response = await fetch(uri, { signal });
  // `fetch` also resolves on a 404, whose body would otherwise be uploaded as the file.
  if (!response.ok) throw new Error(`The file can't be read: HTTP ${response.status}`);
  return new File([await response.blob()], name, { type });
}

export const postForm: PostForm = async (url, { headers: given, parts, signal }) => {
  const body = new FormData();
  for (const [name, part] of Object.entries(parts)) {
    // Awaited one by one, so the parts keep the order of their keys.
    body.append(name, typeof part === 'object' ? await read(part, signal) : String(part));
  }
  // The browser adds the multipart boundary only to a content type that it sets itself.
  const headers = new Headers(given);
  headers.delete('Content-Type');
  return fetch(url, { method: 'POST', headers, body, signal });
};
