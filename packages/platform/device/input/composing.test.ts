import { expect, test } from 'vitest';
import { changedPart } from './composing';

test.each([
  { text: '爷爷爸爸', before: '爸爸', caret: 2, changed: '爷爷' },
  { text: '谢xie', before: 'xie', caret: 4, changed: '谢xie' },
  // Both begin with the same half.
  { text: '😁😀', before: '😀', caret: 2, changed: '😁' },
])('of $text after $before, $changed is new', ({ text, before, caret, changed }) => {
  expect(text.slice(...changedPart(text, before, caret))).toBe(changed);
});
