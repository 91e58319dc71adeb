import { customPinyin, pinyin } from 'pinyin-pro';

// Place names with an irregular pronunciation.
customPinyin({ 乐清: 'yuè qīng', 单县: 'shàn xiàn', 浚县: 'xùn xiàn', 涡阳: 'guō yáng' });

/** "beijingshi" for 北京市. Pulls in the whole dictionary: import it from lazily loaded pages only. */
export const pinyinOf = (text: string): string => pinyin(text, { toneType: 'none', separator: '' });

/** "chong" for 重庆市: how the first character is read in this name. */
export const firstPinyinOf = (text: string): string =>
  pinyin(text, { toneType: 'none', type: 'array' })[0] ?? '';
