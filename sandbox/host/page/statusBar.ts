/*
 * Draws the time, network and battery as one SVG and sets it as the CSS mask of a single element,
 * so the signs give only the shape. It redraws itself every five seconds to keep the time current,
 * and `refresh` lets the caller show a change of the phone at once.
 */
import type { Host } from '../Host';
import { h } from './h';

const networks = {
  wifi: '<path d="M1 4a8.5 8.5 0 0 1 12 0M3.3 6.4a5.2 5.2 0 0 1 7.4 0" fill="none" stroke="#000" stroke-width="1.6"/><circle cx="7" cy="8.8" r="1.2"/>',
  mobile: '<path d="M0 7h3v3H0zM5 4h3v6H5zM10 0h3v10h-3z"/>',
  none: '<path d="m3 1 8 8m0-8-8 8" stroke="#000" stroke-width="1.6"/>',
};
const battery =
  '<rect x=".5" y=".5" width="19" height="9" rx="2.5" fill="none" stroke="#000"/><path d="M2 2h12v6H2zM20.5 3.5H22v3h-1.5z"/>';

/** The time and the signs of the network and the battery. They mask a strip that stands out from the page below. */
export function statusBar({ phone, model, isAndroid }: Host) {
  const element = h('div', { className: 'status-bar' });
  const [size, margin, middle] = isAndroid ? [12, 20, 12] : [15, 28, model.statusBar / 2 + 3];

  function refresh() {
    const time = new Date().toLocaleTimeString('zh-CN', { hour: '2-digit', minute: '2-digit' });
    const network = phone.online ? (phone.wifi ? 'wifi' : 'mobile') : 'none';
    // The battery drawing is 22 wide and ends at the margin: a width of 390 with a margin of 28
    // puts it at 340 and the network at 320.
    const right = model.width - margin - 22;
    const signs = `<svg xmlns="http://www.w3.org/2000/svg" width="${model.width}" height="${model.statusBar}">
      <text x="${margin}" y="${middle + size * 0.36}" font-family="sans-serif" font-size="${size}" font-weight="600">${time}</text>
      <g transform="translate(${right - 20} ${middle - 5})">${networks[network]}</g>
      <g transform="translate(${right} ${middle - 5})">${battery}</g>
    </svg>`;
    // Unencoded, the `#` of a colour would end the data URL and the quotes would end `url("…")`.
    element.style.maskImage = `url("data:image/svg+xml,${encodeURIComponent(signs)}")`;
  }
  setInterval(refresh, 5000);
  return { element, refresh };
}
