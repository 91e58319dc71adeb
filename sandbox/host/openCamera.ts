import { drawn } from './Album';
import type { ServiceLink } from './service';

const size = { width: 720, height: 1280 };
/** Milliseconds between two frames of the simulated view. */
const rhythm = 100;

/** A generated room with simulated camera shake. */
async function simulatedView(service: ServiceLink): Promise<MediaStream> {
  const room = new Image();
  room.crossOrigin = 'anonymous';
  room.src = drawn(service, Date.now());
  await room.decode();

  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d')!;
  const width = (size.height * room.naturalWidth) / room.naturalHeight;
  const draw = () => {
    const sway = Math.sin(performance.now() / 1500) * 20;
    context.drawImage(room, (size.width - width) / 2 + sway, 0, width, size.height);
  };
  draw();
  const stream = canvas.captureStream();
  const timer = setInterval(() => {
    if (stream.active) draw();
    else clearInterval(timer);
  }, rhythm);
  return stream;
}

/** Uses this computer's camera, or a generated room if there is none. */
export async function openCamera(service: ServiceLink): Promise<MediaStream> {
  try {
    return await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  } catch {
    return simulatedView(service);
  }
}
