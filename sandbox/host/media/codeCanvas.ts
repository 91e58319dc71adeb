import encodeQR from 'qr';

/** The QR code of a text, in a picture of the given size. */
export function codeCanvas(text: string, width: number, height: number): HTMLCanvasElement {
  const rows = encodeQR(text, 'raw');
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: width || rows.length, height: height || rows.length });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#FFFFFF';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.scale(canvas.width / rows.length, canvas.height / rows.length);
  pen.fillStyle = '#000000';
  rows.forEach((row, y) => {
    row.forEach((isDark, x) => {
      // A little over the edge, else hairlines stay between the squares.
      if (isDark) pen.fillRect(x, y, 1.02, 1.02);
    });
  });
  return canvas;
}
