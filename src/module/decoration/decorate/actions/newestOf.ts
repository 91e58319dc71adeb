import { type NewestOnly, newestOnly } from '@/component/load/newestOnly';
import type { PageScope } from '@/component/page/PageScope';

const requests = new WeakMap<PageScope, Record<string, NewestOnly>>();

/** Begins one of a page's requests. The result tells whether it is still the newest of that name, and the page open. */
export function newestOf({ scope }: { scope: PageScope }, name: string): () => boolean {
  const own = requests.get(scope) ?? {};
  requests.set(scope, own);
  own[name] ??= newestOnly();
  const isNewest = own[name].begin();
  return () => isNewest() && scope.isOpen;
}
