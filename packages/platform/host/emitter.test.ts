/*
 * Checks on one emitter that a throwing listener leaves the next one running, and that after
 * `remove` the second event adds nothing to `heard`.
 */
import { expect, test, vi } from 'vitest';
import { Emitter } from './emitter';

test('a listener that throws does not stop the others, and a removed one is not called', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const emitter = new Emitter();
  const heard: unknown[] = [];
  emitter.addListener('saved', () => {
    throw new Error('broken');
  });
  const subscription = emitter.addListener('saved', (payload) => heard.push(payload));
  emitter.emit('saved', 1);
  subscription.remove();
  emitter.emit('saved', 2);
  expect(heard).toEqual([1]);
});
