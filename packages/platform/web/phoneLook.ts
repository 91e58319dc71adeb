/** The element in which react-native-web paints an `Image`; a transparent <img> for screen readers follows it. */
const picture = '[style*="background-image: url"]';

const style = document.createElement('style');
style.textContent = [
  // A phone shows no focus outline on text inputs.
  'input, textarea { outline: none }',
  // When a list unmounts a row, the others shift by a fraction of a pixel, which would repaint all their pictures.
  `${picture} { contain: layout paint }`,
  `${picture} + img { content-visibility: hidden }`,
].join('\n');
document.head.append(style);
