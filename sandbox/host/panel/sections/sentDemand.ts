/*
 * Finds the newest submitted demand in the host's log and offers to open its link in the
 * customer's app, which takes a reload.
 */
import type { Host } from '../../Host';
import { button, note, restartWith } from '../controls';
import { section } from '../section';

function newestDemand({ log }: Host): { desc?: string; rnUrl?: string } | undefined {
  const sent = log.findLast(
    ({ operation, args }) =>
      operation === 'sendMessage' && args[0] === 'message.decoration.submit.design.demand',
  );
  // The second argument is JSON text. Without a sent demand this gives `undefined`, and the
  // defaults in `render` then hide the section.
  return sent && JSON.parse(String(sent.args[1]));
}

export default section({
  title: 'Sent to the customer',
  column: 'left',
  order: 14,
  read: newestDemand,
  render: ({ state: { desc = '', rnUrl } = {} }) =>
    rnUrl
      ? [note(desc), button('Open it as the customer', () => restartWith({ app: 'kelvra', open: rnUrl }))]
      : [],
});
