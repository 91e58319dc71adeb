/*
 * Shows the phone's pictures page by page and lets the person choose up to `most` of them. `load`
 * appends to `pictures` and `grid` together, so a picture and its cell share an index, which
 * `choose` relies on. The answer is given only when the page closes.
 */
import type { AlbumPicture } from '@kelvra/platform';
import type { Host } from '../../Host';
import { h } from '../h';
import type { PageView } from './PageView';

const PAGE = 60;

/** The host's own picker; leaving it picks nothing. */
export function albumPage(
  host: Host,
  most: number,
  videos: AlbumPicture[],
  answer: (pictures: AlbumPicture[]) => void,
  close: () => void,
): PageView {
  const chosen: AlbumPicture[] = [];
  let isDone = false;
  let after: string | undefined;
  const grid = h('div', { className: 'grid' });
  const confirm = h('button', { className: 'wide main', onclick: finish }, '完成');
  const more = h('button', { className: 'wide', onclick: () => void load() }, '加载更多');

  // `isDone` must be set before closing, because `onClose` reads it to tell confirming from
  // leaving.
  function finish() {
    isDone = true;
    close();
  }

  function choose(picture: AlbumPicture) {
    const place = chosen.indexOf(picture);
    if (place >= 0) chosen.splice(place, 1);
    else if (chosen.length < most) chosen.push(picture);
    else host.screen.toast?.(`最多选择${most}张`);
    // All marks are renewed, since removing one choice shifts the later ones: with a, b and c
    // chosen, dropping a turns b from 2 into 1 and c from 3 into 2.
    for (const [index, cell] of [...grid.children].entries()) {
      const mark = chosen.indexOf(pictures[index]) + 1;
      (cell as HTMLElement).dataset.mark = mark ? String(mark) : '';
    }
    confirm.textContent = chosen.length ? `完成(${chosen.length})` : '完成';
  }

  const pictures: AlbumPicture[] = [];
  async function load() {
    const page = await host.album.read({ first: PAGE, after });
    // The given videos lead the first page only; from then on `after` holds a cursor.
    const items = [...(after ? [] : videos), ...page.items];
    after = page.endCursor;
    more.hidden = !page.hasNext;
    pictures.push(...items);
    grid.append(
      ...items.map((picture) =>
        h(
          'button',
          {
            onclick: () => choose(picture),
            ariaLabel: picture.filename,
            className: videos.includes(picture) ? 'video' : '',
          },
          h('img', { src: picture.uri, alt: '', loading: 'lazy' }),
        ),
      ),
    );
  }

  void load();
  return {
    title: '相册',
    content: h('div', { className: 'body album' }, grid, more, confirm),
    onClose: () => answer(isDone ? chosen : []),
  };
}
