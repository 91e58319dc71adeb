/*
 * Builders for the labelled controls of the sections. Each returns a DOM node and passes the new
 * value to a callback; none of them follows the host's state, so showing a change takes a new
 * render.
 */
import { h } from '../page/h';

/** `choices` maps each value to its text. */
export function select(
  label: string,
  choices: Record<string, string>,
  chosen: string,
  change: (value: string) => void,
) {
  const options = Object.entries(choices).map(([value, text]) => h('option', { value }, text));
  const box = h('select', {}, ...options);
  // The options must be in the box by now, as a value without a matching option selects nothing.
  box.value = chosen;
  box.onchange = () => change(box.value);
  return h('label', {}, label, box);
}

export function toggle(label: string, checked: boolean, change: (isOn: boolean) => void) {
  const box = h('input', { type: 'checkbox', className: 'switch', checked });
  box.onchange = () => change(box.checked);
  return h('label', {}, label, box);
}

export const button = (text: string, onclick: () => void) => h('button', { onclick }, text);

export const note = (text: string) => h('p', { className: 'note' }, text);

/** For choices that make another phone: reloads the page with them. */
export function restartWith(changes: Record<string, string>) {
  // Starting from the current query keeps the other parameters. Assigning `search` loads the page
  // anew, which drops state held only in memory.
  const query = new URLSearchParams(location.search);
  for (const [name, value] of Object.entries(changes)) query.set(name, value);
  location.search = query.toString();
}
