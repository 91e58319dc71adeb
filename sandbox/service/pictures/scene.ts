import { craft } from './brand/crafts';
import { event } from './brand/events';
import { community } from './outdoors';
import { product } from './products';
import { room } from './rooms';
import { site } from './sites';
import { box, tag } from './svg';

const families: Record<string, (name: string) => string> = {
  site,
  community,
  craft,
  event,
  furniture: product,
};

interface Frame {
  x?: number;
  y?: number;
  width: number;
  height: number;
  radius?: number;
}

/**
 * A room ("cream-living"), a site ("site-design"), a community ("community-7"), a craft ("craft-tile-1"), an
 * event ("event-gallery-2") or a piece of furniture ("furniture-sofa-cream") as a part of another picture, cut
 * to a frame.
 */
export function scene(name: string, { x = 0, y = 0, width, height, radius = 0 }: Frame): string {
  const [family, ...rest] = name.split('-');
  const drawn = Object.hasOwn(families, family) ? families[family](rest.join('-')) : room(name);
  // Gradients are known by their names in the whole picture, and each scene has its own "wall".
  const key = `at${Math.round(x)}-${Math.round(y)}-`;
  const inner = drawn
    .replace(/(id="|url\(#)/g, `$1${key}`)
    .replace(
      /^<svg xmlns="[^"]*" width="\d+" height="\d+"/,
      `<svg x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice"`,
    );
  if (!radius) return inner;
  return (
    tag('clipPath', { id: `${key}frame` }, box(x, y, width, height, '#000000', { rx: radius })) +
    tag('g', { 'clip-path': `url(#${key}frame)` }, inner)
  );
}
