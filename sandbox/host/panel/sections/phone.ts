/*
 * Chooses the model, the app and the person. The first two are options of the page load, so a
 * choice reloads with a changed query; the person belongs to the phone's state and changes in
 * place, which is why only `user` is read.
 */
import { models } from '../../Phone';
import { people } from '../../people';
import { note, restartWith, select } from '../controls';
import { section } from '../section';

const modelNames = Object.fromEntries(Object.entries(models).map(([key, { name }]) => [key, name]));
const apps = { kelvra: 'Kelvra', tessik: 'Tessik (staff)', orlin: 'Orlin (staff)', pavex: 'Pavex (staff)' };
/**
 * Keeps just the first word of a text: the key `owner` with the text `First second` shows as
 * `owner · First`.
 */
const persons = {
  ...Object.fromEntries(Object.entries(people).map(([key, text]) => [key, `${key} · ${text.split(' ')[0]}`])),
  none: 'signed out',
};

export default section({
  title: 'Phone',
  column: 'left',
  order: 10,
  read: ({ phone }) => phone.user,
  render: ({ host, state: user }) => [
    select('Model', modelNames, host.options.model, (os) => restartWith({ os })),
    select('App', apps, host.options.app, (app) => restartWith({ app })),
    select('Person', persons, user, (user) => host.set({ user })),
    ...(host.options.app === 'kelvra'
      ? []
      : [note('Filter the pages by "tessik" or "orlin" for staff tools.')]),
  ],
});
