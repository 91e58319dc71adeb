/*
 * Records from the host's microphone if it offers one, otherwise from the browser's. Data gathers
 * in `chunks` until the recorder stops, then becomes one blob with a local address.
 */
import type { StartRecording } from './sound.types';

export const startRecording: StartRecording = async () => {
  const stream = await (window.kelvraHost?.openMicrophone?.() ??
    navigator.mediaDevices.getUserMedia({ audio: true }));
  const recorder = new MediaRecorder(stream);
  const chunks: Blob[] = [];
  recorder.ondataavailable = ({ data }) => chunks.push(data);
  // The last data arrives before the `stop` event, so waiting for it makes `chunks` complete.
  const stopped = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  recorder.start();
  const startedAt = Date.now();

  const close = () => {
    recorder.stop();
    for (const track of stream.getTracks()) track.stop();
  };
  return {
    async stop() {
      const duration = Date.now() - startedAt;
      close();
      await stopped;
      return { uri: URL.createObjectURL(new Blob(chunks, { type: chunks[0]?.type })), duration };
    },
    cancel: close,
  };
};
