import { drawn } from './Album';
import type { ServiceLink } from './service';

const size = { width: 720, height: 1280 };
/** Milliseconds between two pictures of the drawn view. */
const rhythm = 100;

/** A view of a drawn room, held by an unsteady hand. */
async function drawnView(service: ServiceLink): Promise<MediaStream> {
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

/** The camera of this computer serves as the phone's; one without a camera sees a drawn room. */
export async function openCamera(service: ServiceLink): Promise<MediaStream> {
  try {
    return await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  } catch {
    return drawnView(service);
  }
}
