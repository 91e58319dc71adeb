import { fingerReach } from '../device/input/fingerReach';

/** The element in which react-native-web paints an `Image`; a transparent <img> for screen readers follows it. */
const picture = '[style*="background-image: url"]';

const reach = `clamp(-${fingerReach.furthest}px, 50% - ${fingerReach.size / 2}px, 0px)`;

const style = document.createElement('style');
style.textContent = [
  // A phone's scroll bars take no room, as a desktop's would.
  '* { scrollbar-width: none }',
  // A phone shows no focus outline on text inputs.
  'input, textarea { outline: none }',
  // What `useFingerReach` asks for, without measuring or another element.
  `[data-reach]::before { content: ""; position: absolute; inset: ${reach} }`,
  // When a list unmounts a row, the others shift by a fraction of a pixel, which would repaint all their pictures.
  `${picture} { contain: layout paint }`,
  `${picture} + img { content-visibility: hidden }`,
].join('\n');
document.head.append(style);
