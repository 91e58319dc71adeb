/** Frames are scaled down to this width, which keeps a search to a few milliseconds. */
const WIDTH = 480;

/** The text of the QR code in the video's current frame, if there is one. */
export async function readCode(video: HTMLVideoElement): Promise<string | undefined> {
  const { default: decodeQR } = await import('qr/decode.js');
  if (!video.videoWidth) return undefined;
  const height = Math.round((WIDTH * video.videoHeight) / video.videoWidth);
  const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height });
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.drawImage(video, 0, 0, WIDTH, height);
  try {
    return decodeQR(context.getImageData(0, 0, WIDTH, height));
  } catch {
    return undefined;
  }
}
