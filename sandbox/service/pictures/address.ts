/** Pictures with words on them come in two shapes. */
export const posterSizes = {
  banner: { width: 1500, height: 400 },
  poster: { width: 1180, height: 680 },
};

/** The address of such a picture; "#" in the text begins a new line. */
export const posterAddress = (format: keyof typeof posterSizes, scene: string, title: string, text = '') =>
  `picture://${[format, scene, title, text].map(encodeURIComponent).join('/')}`;
