/**
 * Each screen's module loads only when its `screen` function is called.
 */
export const routes = {
  CameraPicker: { name: '选择图片', screen: () => import('./CameraPicker') },
  Photograph: { name: '拍照', screen: () => import('./Photograph') },
};
