/*
 * Shows the number being called on a dark page without a title bar; hanging up closes it.
 */
import { h } from '../h';
import type { PageView } from './PageView';

export function callPage(number: string, close: () => void): PageView {
  return {
    look: 'dark',
    content: h(
      'div',
      { className: 'call' },
      h('b', {}, number),
      h('p', {}, '正在呼叫…'),
      h('button', { onclick: close }, '挂断'),
    ),
  };
}
