/*
 * Serves a floor plan as a self-contained HTML page whose rooms are buttons laid over the drawing.
 * The embedding page sends a message with the editable rooms and their uses, the script restyles
 * the buttons, and a click sends the room's id back. Button values are the same room ids that the
 * house query returns, because both come from roomsOfPlan.
 */
import { Hono } from 'hono';
import type { Env } from '../feature';
import { type PlanName, plans } from '../house/plans';
import { floorPlan, frameOf } from '../pictures/plans';
import { roomsOfPlan } from './layouts';

/**
 * Each message carries JSON and redraws all buttons, but houseLoadEnd goes out only after the
 * first. Ids are compared as strings because a button's value is one. A room that is set shows as
 * such whatever the theme; marked is left for editable rooms in theme 2. A room that the message
 * doesn't name falls back to the usage in its name attribute.
 */
const script = `
const send = (text) => (window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*'));
const rooms = [...document.querySelectorAll('button')];
let isLoaded = false;
function show({ data }) {
  const { editRoomId, roomUsageArr, theme } = JSON.parse(data);
  for (const button of rooms) {
    const room = roomUsageArr.find(({ roomId }) => String(roomId) === button.value);
    button.disabled = !editRoomId.map(String).includes(button.value);
    button.firstChild.textContent = room?.usageName ?? button.name;
    button.className = room?.isSetting ? 'set' : theme === 2 && !button.disabled ? 'marked' : '';
  }
  if (!isLoaded) send('houseLoadEnd');
  isLoaded = true;
}
// A phone's web view delivers to the document on Android and to the window on iOS.
for (const target of [window, document]) target.addEventListener('message', show);
for (const button of rooms) button.onclick = () => send(button.value);
`;

/**
 * The script's class names set and marked are defined here, so rename them in both places.
 */
const style = `
body { margin: 0; height: 100vh; display: grid; place-items: center; overflow: hidden; background: #fff; }
main { position: relative; }
svg { display: block; width: 100%; height: 100%; }
button { position: absolute; display: grid; place-items: center; padding: 0; border: 0; background: none; cursor: pointer; }
button:disabled { cursor: default; }
span { padding: 1px 6px; border-radius: 10px; background: #fffd; color: #333; white-space: nowrap; font: 600 11px/17px "PingFang SC", "Noto Sans CJK SC", sans-serif; }
:disabled span { background: #fff9; color: #777; font-weight: 400; }
.marked, .set { background: #ffa94030; }
.marked span::before { content: ""; display: block; width: 8px; height: 8px; margin: 4px auto 1px; border: 3px solid #ffd9a8; border-radius: 50%; background: #ff9416; }
.set span { background: #ffa940; color: #fff; }
.set span::before { content: "✓ "; }
`;

/**
 * Buttons start disabled and stay so until the first message says which rooms are editable.
 */
function planPage(name: PlanName): string {
  const { ratio, place } = frameOf(name);
  const buttons = roomsOfPlan(name).map(({ roomId, usage, space }) => {
    // Shares of the frame become percentages, so 0.125 gives 12.50% and the buttons scale with the
    // drawing.
    const box = Object.entries(place(space)).map(([side, share]) => `${side}:${(share * 100).toFixed(2)}%`);
    return `<button disabled value="${roomId}" name="${usage.name}" style="${box.join(';')}"><span>${usage.name}</span></button>`;
  });
  // The width keeps the whole plan in view: with a ratio of 1.5 in a window of 400 by 200,
  // min(400, 300) makes it 300 wide and 200 high. The drawing omits its labels because the buttons
  // carry the names.
  return `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>户型图</title>
<style>${style}</style>
<main style="aspect-ratio: ${ratio}; width: min(100vw, ${ratio} * 100vh)">${floorPlan(name, { hasLabels: false })}${buttons.join('')}</main>
<script>${script}</script>
</html>`;
}

/** The floor plan that the wizard embeds. It runs apart from the app's origin, as the real one does. */
export const planPages = new Hono<Env>().get('/:plan', (context) => {
  const name = context.req.param('plan');
  // Looks at own keys only, so an inherited name such as constructor is not found either. The cast
  // below relies on this check.
  if (!Object.hasOwn(plans, name)) return context.notFound();
  return context.html(planPage(name as PlanName), 200, {
    'content-security-policy': 'sandbox allow-scripts',
  });
});
