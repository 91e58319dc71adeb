/** Lays the page out for a phone, in the app's font. */
const look = `<style>
::-webkit-scrollbar { display: none; }
html { font-family: "PingFang SC", "Noto Sans CJK SC", sans-serif; }
html, body, #height-wrapper { margin: 0; padding: 0; }
#height-wrapper { position: absolute; top: 0; left: 0; right: 0; }
p { margin: 0; padding: 0; }
img { width: 100vw; }
* { font-size: 15px; color: #423F3D; line-height: 25px; text-align: justify; }
</style>
`;

/** Reports the page's height through its title whenever that may have changed. */
export const measure = `document.addEventListener('DOMContentLoaded', function () {
  // Otherwise the phone's own language decides between Chinese and Japanese glyphs.
  document.documentElement.lang = 'zh-CN';
  var wrapper = document.createElement('div');
  wrapper.id = 'height-wrapper';
  while (document.body.firstChild) wrapper.appendChild(document.body.firstChild);
  document.body.appendChild(wrapper);
  var count = 0;
  // The web view reports the title only on a navigation, and a new fragment counts as one.
  function tellHeight() {
    document.title = wrapper.clientHeight;
    location.hash = ++count;
  }
  tellHeight();
  addEventListener('load', function () {
    tellHeight();
    // Pictures may come late.
    setTimeout(tellHeight, 1000);
  });
  addEventListener('resize', tellHeight);
});`;

const bodyEnd = /<\/\s*body>/;

/** The document in the look that `measure` expects. */
export function measuredHtml(html?: string): string {
  if (!html) throw new Error('WebViewAutoHeight supports only HTML sources.');
  if (!bodyEnd.test(html))
    throw new Error(`WebViewAutoHeight needs a closing body tag, which is missing in: ${html}`);
  return html.replace(bodyEnd, (end) => look + end);
}
