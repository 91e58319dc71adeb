/*
 * Takes the last three messages of the inbox and reverses them, so the last one stands on top. The
 * full text is the tooltip of the code.
 */
import { h } from '../../page/h';
import { note } from '../controls';
import { section } from '../section';

const SHOWN = 3;

export default section({
  title: 'SMS inbox',
  column: 'left',
  order: 15,
  load: async ({ service }) => (await service.smsInbox()).slice(-SHOWN).reverse(),
  render: ({ loaded: messages }) =>
    messages.flatMap(({ mobile, kind, code, text }) => [
      h('label', { title: text }, 'Code', h('b', {}, code)),
      note(`To ${mobile} · ${kind}`),
    ]),
});
