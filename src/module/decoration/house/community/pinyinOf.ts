import { customPinyin, pinyin } from 'pinyin-pro';

let isReady = false;

/** Loads the dictionary, which takes a phone more than 100 ms. */
function prepare(): void {
  if (isReady) return;
  isReady = true;
  // Place names with an irregular pronunciation.
  customPinyin({ 乐清: 'yuè qīng', 单县: 'shàn xiàn', 浚县: 'xùn xiàn', 涡阳: 'guō yáng' });
}

/** To be called with the request for the names: while it is under way, the phone has the time. */
export function preparePinyin(): void {
  setTimeout(prepare, 100);
}

/** "beijingshi" for 北京市. Pulls in the whole dictionary: import it from lazily loaded pages only. */
export function pinyinOf(text: string): string {
  prepare();
  return pinyin(text, { toneType: 'none', separator: '' });
}

/** "chong" for 重庆市: how the first character is read in this name. */
export function firstPinyinOf(text: string): string {
  prepare();
  return pinyin(text, { toneType: 'none', type: 'array' })[0] ?? '';
}
