import { textOfHex } from '../address';
import { INK, middle, SOFT } from '../brand/layout';
import { box, picture, words } from '../svg';
import { paintingIn } from './painting';
import { paintingOf, paintings } from './paintings';

/** Two lines of up to 14 letters and a mark under the painting; the bottom stays free for the client's buttons. */
export function greetingCard(paintingId: string, blessing?: string, signature?: string): string {
  const work = paintingOf(paintingId) ?? paintings[0];
  const rows = textOfHex(blessing).match(/.{1,14}[，。！？；：、]?/gu) ?? [];
  return picture(
    750,
    1400,
    [],
    box(0, 0, 750, 1400, '#f8f2e7'),
    box(92, 82, 566, 756, '#2b2622'),
    box(100, 90, 550, 740, '#ffffff'),
    paintingIn(work, 124, 114, 502, 692),
    words(`《${work.name}》 ${work.artist.name}`, 375, 882, 22, SOFT, middle),
    ...rows.map((row, index) => words(row, 375, 980 + index * 62, 40, INK, middle)),
    words(`from ${textOfHex(signature)}`, 655, 1000 + rows.length * 62, 32, SOFT, { 'text-anchor': 'end' }),
  );
}
