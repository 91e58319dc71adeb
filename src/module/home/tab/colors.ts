export const colors = {
  orange: '#FFA940',
  dark: '#404040',
  /** Of tabs whose content lies on white cards. */
  ground: '#F7F4F0',
};
