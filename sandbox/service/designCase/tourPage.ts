/*
 * Serves a web page on which a visitor drags to look around the rooms of a case.
 */
import { Hono } from 'hono';
import { number } from '../endpoint';
import type { Env } from '../feature';
import { findCase, roomPicture, shownUsages } from './cases';

/**
 * The walls form a closed ring of six: each is turned by a further 60 degrees and pushed 100vh
 * out, where a width of about 115.5vh makes neighbours meet. Moving the scene forward by the
 * perspective distance of 80vh puts the eye in the centre. Another number of walls would need a
 * new angle and width. Dragging 60 pixels turns the view by 10 degrees.
 */
const page = (title: string, walls: string[]) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
body { margin: 0; height: 100vh; overflow: hidden; perspective: 80vh; background: #222; touch-action: none; user-select: none; }
main { position: absolute; inset: 50%; transform-style: preserve-3d; transform: translateZ(80vh) rotateY(var(--turn, 0deg)); }
img { position: absolute; left: -57.8vh; top: -63vh; width: 115.6vh; height: 126vh; object-fit: cover; backface-visibility: hidden; pointer-events: none; }
p { position: fixed; left: 0; right: 0; bottom: 24px; color: #fff; text-align: center; text-shadow: 0 1px 4px #000; font: 14px sans-serif; }
</style>
<main>${walls.map((src, index) => `<img alt="" src="${src}" style="transform: rotateY(${-60 * index}deg) translateZ(-100vh)">`).join('')}</main>
<p>${title} · 左右拖动，环顾全屋</p>
<script>
let turn = 0, last;
onpointerdown = ({ clientX }) => { last = clientX; };
onpointermove = ({ clientX, buttons }) => {
  if (!buttons) return;
  turn -= (clientX - last) / 6;
  last = clientX;
  document.body.style.setProperty('--turn', turn + 'deg');
};
</script>
</html>`;

/** A case's 3D tour: its six rooms stand around the viewer. */
export const caseTour = new Hono<Env>().get('/:dnaId', (context) => {
  const design = findCase(number(context.req.param('dnaId')));
  if (!design) return context.text('案例已下架', 404);
  const walls = shownUsages.map((usage) => roomPicture(design, usage).replace('picture://', '/pictures/'));
  return context.html(page(design.title, walls));
});
