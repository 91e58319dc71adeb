import { phoneOS } from '@kelvra/platform';

const byPhone = (ios: number, android: number, web: number) => ({ ios, android, web })[phoneOS()];

export const MIN_BUBBLE_HEIGHT = 40;
export const MAX_IMAGE_WIDTH = 160;
export const MIN_IMAGE_WIDTH = 60;
export const MIN_COMPOSER_HEIGHT = byPhone(50, 56, 48);
export const MAX_COMPOSER_HEIGHT = 120;
export const MIN_TEXT_INPUT_HEIGHT = byPhone(38, 40, 36);
export const MIN_TEXT_INPUT_MARGIN_V = byPhone(6, 8, 6);
export const ACTION_BUTTON_HEIGHT = byPhone(26, 30, 26);
export const MENU_HEIGHT = 240;
export const MENU_ACTION_HEIGHT = 120;
export const COMMON_TITLE_HEIGHT = 48;
export const DEFAULT_PLACEHOLDER = '';

export const chatColors = {
  leftBubbleBackground: '#FFFFFF',
  rightBubbleBackground: '#FA8C16',
  defaultColor: '#A6A19C',
  contentColor: '#383533',
  white: '#FFFFFF',
  page: '#F5F4F2',
  toolbar: '#F9F8F7',
  line: '#DEDBD7',
  dim: 'rgba(0, 0, 0, 0.5)',
} as const;
