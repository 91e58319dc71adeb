/*
 * Draws the small signs of the menu as SVG pictures. A name is looked up in a table of glyphs,
 * each made of pale shapes under orange outlines, and goes into a square picture. A name without a
 * glyph gets its first letter on a disc, so a new menu entry still shows something.
 */
import { box, line, oval, picture, round, shape, words } from './svg';

const INK = '#f0943a';
const PALE = '#ffe3bf';

/**
 * One stroke width for the outlines keeps the signs alike, and round joins soften their corners.
 */
const draw = (d: string) => line(d, INK, 5, { 'stroke-linejoin': 'round' });

/**
 * Coordinates belong to a square of 96. Where a glyph has a pale fill, that comes first, so the
 * outline stays on top. A full circle is written as an arc that ends .1 beside its start, because
 * SVG leaves out an arc whose two ends are the same point.
 */
const glyphs: Record<string, string> = {
  USER_SHOPPING_CART: draw('M20 26h10l8 36h30l8 -26H34') + oval(42, 74, 5, 5, INK) + oval(64, 74, 5, 5, INK),
  KVF: oval(48, 48, 27, 27, PALE) + draw('M48 21a27 27 0 1 0 .1 0M40 36v24M56 36L42 48l14 12'),
  MY_WELFARE_FOR_OLD:
    box(24, 44, 48, 30, PALE) +
    draw('M20 34h56v12H20zM24 46v28h48V46M48 34v40M48 34q-18 -2 -16 -12t16 12q18 -2 16 -12t-16 12'),
  MY_HOUSE: shape('M26 46h44v28H26z', PALE) + draw('M18 48L48 22l30 26M26 44v30h44V44M42 74V56h12v18'),
  MY_ORDER: round(26, 20, 44, 56, 6, PALE) + draw('M26 20h44v56H26zM36 36h24M36 48h24M36 60h14'),
  DESION_PROGRAM: box(22, 28, 52, 42, PALE) + draw('M22 28h52v42H22zM44 28v20M22 48h30M60 48h14M44 58v12'),
  FUND_RECORD: round(20, 30, 56, 40, 8, PALE) + draw('M24 30h48v40H20V34q0 -8 8 -8h38M56 46h20v10H56z'),
  MY_CONTRACT:
    shape('M28 20h28l14 14v42H28z', PALE) + draw('M28 20h28l14 14v42H28zM56 20v14h14M38 48h22M38 60h12'),
  MY_RIGHTS:
    shape('M30 28h36l12 16-30 32-30 -32z', PALE) +
    draw('M30 28h36l12 16-30 32-30 -32zM18 44h60M38 44l10 30 10 -30'),
  MY_WORK_SITE:
    shape('M24 60a24 24 0 0 1 48 0z', PALE) +
    draw('M24 60a24 24 0 0 1 48 0M16 62h64v8H16zM42 37v14M54 37v14'),
  QUICK_REPAIRS:
    oval(60, 36, 16, 16, PALE) +
    draw('M70 26a17 17 0 0 0 -24 20L24 68l6 8 24 -22a17 17 0 0 0 20 -22l-10 8 -8 -6z'),
  ART_GALLERY: box(20, 26, 56, 44, PALE) + draw('M20 26h56v44H20zM26 62l14 -18 10 12 8 -8 12 14M60 38v.1'),
  MY_PAINTED_SCREEN:
    round(18, 24, 60, 42, 5, PALE) + draw('M18 24h60v42H18zM40 76h16M48 66v10M28 56l10 -14 10 12 8 -8 10 10'),
  FACILITY_MANAGE:
    round(30, 30, 36, 36, 6, PALE) +
    draw('M30 30h36v36H30zM40 20v10M56 20v10M40 66v10M56 66v10M20 40h10M20 56h10M66 40h10M66 56h10'),
  REMOTE_CONTROL:
    round(34, 16, 28, 64, 12, PALE) +
    draw('M34 28a14 12 0 0 1 28 0v40a14 12 0 0 1 -28 0zM48 30v.1M42 48v.1M54 48v.1M42 60v.1M54 60v.1'),
  BY_FAVORITE:
    shape('M48 20l9 19 20 3-15 14 4 20-18-10-18 10 4-20-15-14 20-3z', PALE) +
    draw('M48 20l9 19 20 3-15 14 4 20-18-10-18 10 4-20-15-14 20-3z'),
  MY_TRACKS: oval(48, 48, 27, 27, PALE) + draw('M48 21a27 27 0 1 0 .1 0M48 33v16l11 7'),
  CHECKOUT: round(20, 28, 56, 42, 6, PALE) + draw('M20 28h56v42H20zM20 42h56M30 58h14'),
  MY_FAMILY:
    oval(36, 38, 10, 10, PALE) +
    draw('M36 28a10 10 0 1 0 .1 0M60 34a8 8 0 1 0 .1 0M18 72q2 -18 18 -18t18 18M54 56q18 -6 24 14'),
  house: shape('M26 46h44v28H26z', PALE) + draw('M18 48L48 22l30 26M26 44v30h44V44'),
  next: oval(48, 48, 28, 28, PALE) + draw('M38 32l18 16 -18 16'),
  bell:
    shape('M28 62V46a20 20 0 0 1 40 0v16z', PALE) + draw('M22 62h52M28 62V46a20 20 0 0 1 40 0v16M42 72h12'),
};

/** The pill behind a small video link, with its text to the right of the sign. */
const videoPill = () =>
  picture(
    308,
    88,
    [],
    round(2, 2, 304, 84, 42, '#fff1dd'),
    oval(44, 44, 24, 24, INK),
    shape('M37 32l20 12 -20 12z', '#ffffff'),
  );

/** A menu entry's sign; an unknown name shows its first letter. */
export function icon(name: string): string {
  // Handled before the lookup because it is 308 by 88 and not square.
  if (name === 'video') return videoPill();
  // Asking for an own key keeps names such as "constructor" from finding something every object
  // inherits. An unknown "news" shows "N", and an empty name leaves the bare disc.
  const glyph = Object.hasOwn(glyphs, name)
    ? glyphs[name]
    : oval(48, 48, 28, 28, PALE) +
      words(name.slice(0, 1).toUpperCase(), 48, 60, 34, INK, { 'text-anchor': 'middle', 'font-weight': 600 });
  return picture(96, 96, [], glyph);
}
