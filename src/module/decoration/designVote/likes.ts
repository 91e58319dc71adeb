import { CacheUtil } from 'pre_box';
import { DecorateFilterConst } from '../decorate/DecorateConst';

const { likeDesign } = DecorateFilterConst;

export const readLikes = () =>
  new Promise<number[]>((resolve) => {
    CacheUtil.read<{ data?: unknown }>(likeDesign, (stored) =>
      resolve(Array.isArray(stored?.data) ? stored.data : []),
    );
  });

/** Resolves with all likes. Liking a design again only renews their expiry. */
export async function addLike(productId: number): Promise<number[]> {
  const data = [...new Set(await readLikes()).add(productId)];
  CacheUtil.save(likeDesign, { data });
  return data;
}
