import { Refusal, text } from '../endpoint';
import { type Painting, paintings } from '../pictures/art/paintings';
import type { ShownImage } from './Display';

export interface GalleryWork extends Painting {
  /** 0 for a free painting. */
  price: number;
  /** 1 on sale, 0 taken off sale, 2 deleted. */
  sellState: number;
  /** How long a purchase lasts; 0 for ever. */
  days: number;
  views: number;
}

const prices = [6, 12, 9.9, 18, 28, 8.8, 15];
const sellStates: Record<number, number> = { 20: 0, 22: 2, 33: 0 };

export const galleryWorks: GalleryWork[] = paintings.map((painting, index) => ({
  ...painting,
  price: index % 3 ? prices[index % prices.length] : 0,
  sellState: sellStates[index] ?? 1,
  days: index % 2 ? 0 : 365,
  views: index === paintings.length - 1 ? 0 : Math.round(128_400 / (1 + index * index * 0.6)),
}));

export const worksOnSale = galleryWorks.filter(({ sellState }) => sellState === 1);

export function workOf(id: unknown): GalleryWork {
  const work = galleryWorks.find((known) => text(known.id) === text(id));
  if (!work) throw new Refusal('该画作不存在');
  return work;
}

export const imageOf = ({
  id,
  image,
  width,
  height,
}: Pick<Painting, 'id' | 'image' | 'width' | 'height'>): ShownImage => ({
  imgId: id,
  imgUrl: image,
  width,
  height,
});

export const recordOf = (work: GalleryWork) => ({
  artId: work.id,
  artName: work.name,
  artImage: work.image,
  artType: work.price ? 1 : 0,
  sellState: work.sellState,
  artPrice: work.price,
  width: work.width,
  height: work.height,
  browseCount: work.views,
  artist: work.artist.name,
  artTagView: `${work.style} · 当代 · ${work.width > work.height ? '横幅' : '竖幅'}`,
});
