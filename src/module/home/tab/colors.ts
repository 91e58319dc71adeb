export const colors = { orange: '#FFA940', dark: '#404040' };
