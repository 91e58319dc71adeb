import { phoneOS } from '../../host/host';

/**
 * The part of a text that the text before it has not got, as `[start, end]`. It reaches to the caret at least: of
 * "谢xie" after "xie", all may still change.
 */
export function changedPart(text: string, before: string, caret = 0): [number, number] {
  let start = 0;
  while (start < before.length && text[start] === before[start]) start += 1;
  // Many an emoji begins with the same half as another.
  if (/[\uD800-\uDBFF]/.test(text.charAt(start - 1))) start -= 1;
  let kept = 0;
  const most = Math.min(text.length, before.length) - start;
  while (kept < most && text.at(-1 - kept) === before.at(-1 - kept)) kept += 1;
  return [start, Math.max(text.length - kept, caret)];
}

/** Whether a change has left letters that the keyboard may still turn into Chinese. Only an iPhone's puts them there. */
export function isComposing(text: string, before: string, caret?: number): boolean {
  return phoneOS() === 'ios' && /[a-z][\s'’]?$/i.test(text.slice(...changedPart(text, before, caret)));
}
