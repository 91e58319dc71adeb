import type { PostForm } from './postForm.types';

/** ms without a byte sent. An iPhone never answers a request whose file it can't read. */
const LONGEST_SILENCE = 60_000;

/** Android sends five requests at a time to one server (OkHttp's `Dispatcher`), and lets the others wait unsent. */
const MOST_AT_ONCE = 4;
let underWay = 0;
const waiting: (() => void)[] = [];

function beginNext(): void {
  while (underWay < MOST_AT_ONCE && waiting.length) waiting.shift()?.();
}

export const postForm: PostForm = (url, { headers, parts, signal }) => {
  const body = new FormData();
  for (const [name, part] of Object.entries(parts)) {
    // React Native's FormData takes a file's address in place of its bytes.
    body.append(name, typeof part === 'object' ? (part as unknown as Blob) : String(part));
  }
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    const end = (reason: string) => {
      reject(new Error(`The upload ${reason}`));
      request.abort();
    };
    let timer: ReturnType<typeof setTimeout>;
    const watch = () => {
      clearTimeout(timer);
      timer = setTimeout(end, LONGEST_SILENCE, 'has come to a halt');
    };
    request.upload.onprogress = watch;
    request.onload = () => resolve(new Response(request.responseText, { status: request.status }));
    request.onerror = () => end('has failed');
    request.onloadend = () => {
      clearTimeout(timer);
      underWay -= 1;
      beginNext();
    };
    signal?.addEventListener('abort', () => end('was ended'));
    request.open('POST', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    if (signal?.aborted) return end('was ended');
    waiting.push(() => {
      if (signal?.aborted) return;
      underWay += 1;
      request.send(body);
      watch();
    });
    beginNext();
  });
};
