import { customPinyin, pinyin } from 'pinyin-pro';

// Places whose names are read otherwise than their characters.
customPinyin({ 乐清: 'yuè qīng', 单县: 'shàn xiàn', 浚县: 'xùn xiàn', 涡阳: 'guō yáng' });

/** "beijingshi" for 北京市. Brings the whole dictionary along: only for pages that load on their own. */
export const pinyinOf = (text: string): string => pinyin(text, { toneType: 'none', separator: '' });

/** "chong" for 重庆市: how the first character is read in this name. */
export const firstPinyinOf = (text: string): string =>
  pinyin(text, { toneType: 'none', type: 'array' })[0] ?? '';
