import type { PostForm } from './postForm.types';

export const postForm: PostForm = (url, { headers, parts, signal }) => {
  const body = new FormData();
  for (const [name, part] of Object.entries(parts)) {
    // React Native's FormData takes a file's address in place of its bytes.
    body.append(name, typeof part === 'object' ? (part as unknown as Blob) : String(part));
  }
  return fetch(url, { method: 'POST', headers, body, signal });
};
