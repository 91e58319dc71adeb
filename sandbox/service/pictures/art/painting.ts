/*
 * Draws a painting by its id, or one already looked up as part of another picture. Both ways go
 * through paint, which fills the area with the ground colour and hands the motif's painter the
 * size, the colours and two helpers. The helpers share one random source made from the work's
 * name.
 */
import { box, chance, picture, tag } from '../svg';
import type { Canvas } from './Canvas';
import * as landscapes from './landscapes';
import { type Motif, type Painting, paintingOf, paintings } from './paintings';
import * as studies from './studies';

const painters: Record<Motif, (canvas: Canvas) => string> = { ...landscapes, ...studies };

function paint({ name, motif, width, height, colors }: Painting): string {
  const random = chance(name);
  const between = (from: number, to: number) => from + random() * (to - from);
  const pick = <Item>(items: Item[]) => items[Math.floor(random() * items.length)];
  return (
    box(0, 0, width, height, colors[0]) + painters[motif]({ w: width, h: height, colors, between, pick })
  );
}

/** The painting as part of another picture, cropped to fill the area. */
export const paintingIn = (work: Painting, x: number, y: number, width: number, height: number) =>
  tag(
    'svg',
    {
      x,
      y,
      width,
      height,
      viewBox: `0 0 ${work.width} ${work.height}`,
      preserveAspectRatio: 'xMidYMid slice',
    },
    paint(work),
  );

export function painting(id: string): string {
  // An unknown id gives the first work instead of failing.
  const work = paintingOf(id) ?? paintings[0];
  return picture(work.width, work.height, [], paint(work));
}
