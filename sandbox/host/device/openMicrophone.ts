const notes = [392, 440, 523, 440, 330];

function hummedTune(): MediaStream {
  const context = new AudioContext();
  const voice = new OscillatorNode(context, { type: 'triangle' });
  const output = context.createMediaStreamDestination();
  voice.connect(new GainNode(context, { gain: 0.2 })).connect(output);
  voice.start();
  let count = 0;
  const timer = setInterval(() => {
    count += 1;
    voice.frequency.value = notes[count % notes.length];
    if (output.stream.active) return;
    clearInterval(timer);
    void context.close();
  }, 300);
  return output.stream;
}

/** Uses this computer's microphone, or a generated tune if there is none. */
export async function openMicrophone(): Promise<MediaStream> {
  try {
    return await navigator.mediaDevices.getUserMedia({ audio: true });
  } catch {
    return hummedTune();
  }
}
