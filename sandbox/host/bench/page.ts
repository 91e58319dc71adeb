/** Shows the page that the address names behind "#": what the client's own pages are measured against. */
const pages: Record<string, () => Promise<{ show(root: Element): void }>> = {
  empty: () => import('./empty'),
  rows: () => import('./rows'),
};

const { show } = await pages[location.hash.slice(1)]();
show(document.querySelector('.root')!);

export {};
