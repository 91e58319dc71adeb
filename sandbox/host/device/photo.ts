export interface Photo {
  /** JPEG or PNG. */
  file: Blob;
  width: number;
  height: number;
}

/** A copy of a picture as a phone would keep it. The service's pictures are SVG, which no album holds. */
export async function takePhoto(uri: string, scale = 1): Promise<Photo> {
  const image = Object.assign(new Image(), { crossOrigin: 'anonymous', src: uri });
  await image.decode();
  const [width, height] = [image.naturalWidth, image.naturalHeight].map((side) => Math.round(side * scale));
  const local = /^(blob|data):/.test(uri) ? await (await fetch(uri)).blob() : undefined;
  if (local && scale === 1 && /^image\/(jpeg|png)$/.test(local.type)) return { file: local, width, height };

  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.fillStyle = '#fff';
  context.fillRect(0, 0, width, height);
  context.drawImage(image, 0, 0, width, height);
  // `toBlob` waits for idle time, which takes seconds on a busy machine.
  return { file: await (await fetch(canvas.toDataURL('image/jpeg', 0.85))).blob(), width, height };
}
