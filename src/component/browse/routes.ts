/**
 * Names the picture page and imports its code only when `screen` is called.
 */
export const routes = {
  LargePicBrowsePage: { name: '查看大图', screen: () => import('./LargePicBrowsePage') },
};
