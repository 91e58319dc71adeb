import type { Host } from '../Host';
import { drawn } from './Album';
import { codeCanvas } from './codeCanvas';

const size = { width: 720, height: 1280 };
/** Milliseconds between two frames of the view. */
const rhythm = 100;

interface Scenery {
  source: CanvasImageSource;
  ratio: number;
  stop?(): void;
}

async function realScenery(): Promise<Scenery> {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  const source = Object.assign(document.createElement('video'), { srcObject: stream, muted: true });
  await source.play();
  return { source, ratio: source.videoWidth / source.videoHeight, stop: () => stream.getTracks()[0].stop() };
}

async function roomScenery({ service }: Host): Promise<Scenery> {
  const source = new Image();
  source.crossOrigin = 'anonymous';
  source.src = drawn(service, Date.now());
  await source.decode();
  return { source, ratio: source.naturalWidth / source.naturalHeight };
}

/** A framed screen with its code, held a little askew. */
function drawScreen(context: CanvasRenderingContext2D, code: string, sway: number) {
  context.save();
  context.translate(size.width / 2 + sway, size.height * 0.45);
  context.rotate(0.04);
  context.fillStyle = '#8a6a48';
  context.fillRect(-240, -340, 480, 680);
  context.fillStyle = '#ffffff';
  context.fillRect(-215, -315, 430, 630);
  context.drawImage(codeCanvas(code, 340, 340), -170, -170);
  context.restore();
}

/**
 * Uses this computer's camera, or a generated room if there is none. The QR code that the phone is pointed at
 * appears in front of either, until the camera closes.
 */
export async function openCamera(host: Host): Promise<MediaStream> {
  const { source, ratio, stop } = await realScenery().catch(() => roomScenery(host));
  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d')!;
  const width = Math.max(size.width, size.height * ratio);
  const draw = () => {
    const sway = stop ? 0 : Math.sin(performance.now() / 1500) * 20;
    context.drawImage(source, (size.width - width) / 2 + sway, 0, width, width / ratio);
    if (host.phone.codeInView) drawScreen(context, host.phone.codeInView, sway);
  };
  draw();
  const stream = canvas.captureStream();
  const timer = setInterval(() => {
    if (stream.active) return draw();
    clearInterval(timer);
    stop?.();
    if (host.phone.codeInView) void host.set({ codeInView: '' });
  }, rhythm);
  return stream;
}
