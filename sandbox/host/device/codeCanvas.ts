import encodeQR from 'qr';

/** The QR code of a text, in a picture of the given size. */
export function codeCanvas(text: string, width: number, height: number): HTMLCanvasElement {
  const rows = encodeQR(text, 'raw');
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: width || rows.length, height: height || rows.length });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#FFFFFF';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.fillStyle = '#000000';
  // Whole pixels, else hairlines stay between the squares.
  const left = (x: number) => Math.round((x * canvas.width) / rows.length);
  const top = (y: number) => Math.round((y * canvas.height) / rows.length);
  rows.forEach((row, y) => {
    row.forEach((isDark, x) => {
      if (isDark) pen.fillRect(left(x), top(y), left(x + 1) - left(x), top(y + 1) - top(y));
    });
  });
  return canvas;
}
