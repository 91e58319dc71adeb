import { isWebAddress } from '../web/isWebAddress';
import type { Downloads } from './downloads.types';

const KEEP_TIME = 60_000;

export const downloads: Downloads = {
  async save(address, fileName, headers, onProgress) {
    if (!isWebAddress(address)) throw new Error('Not a web address');
    const response = await fetch(address, { headers });
    if (!response.ok || !response.body) throw new Error(`Download failed with status ${response.status}`);
    const length = Number(response.headers.get('content-length'));
    let written = 0;
    const counter = new TransformStream<Uint8Array, Uint8Array>({
      transform(chunk, output) {
        written += chunk.length;
        if (length) onProgress(Math.min(1, written / length));
        output.enqueue(chunk);
      },
    });
    // Without a type the browser can only save the file, never run it as a page of the app.
    const bytes = await new Response(response.body.pipeThrough(counter)).arrayBuffer();
    const href = URL.createObjectURL(new Blob([bytes], { type: 'application/octet-stream' }));
    Object.assign(document.createElement('a'), { href, download: fileName }).click();
    setTimeout(() => URL.revokeObjectURL(href), KEEP_TIME);
    return `Download/${fileName}`;
  },
};
