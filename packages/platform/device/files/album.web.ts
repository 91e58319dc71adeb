import type { Album } from '../../host/adapter';

/** The phone's photo album. In a page without a host, saving is a download. */
export const album: Album = window.kelvraHost?.album ?? {
  read: async () => ({ items: [], hasNext: false }),
  save: async (uri) => {
    const answer = await fetch(uri);
    if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
    const address = URL.createObjectURL(await answer.blob());
    const name = new URL(uri, location.href).pathname.split('/').pop() || 'picture';
    Object.assign(document.createElement('a'), { href: address, download: name }).click();
    setTimeout(() => URL.revokeObjectURL(address), 60_000);
  },
};
