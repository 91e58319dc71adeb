import { audioSession, manageAudioSession } from '../video/nativeVideo.testing';

/** Like the library on an iPhone, whose change of the category makes the video views set theirs. */
export const createSound = () => ({
  async startRecorder(path: string) {
    audioSession.category = 'playAndRecord';
    manageAudioSession();
    return path;
  },
  async stopRecorder() {
    if (audioSession.category !== 'playAndRecord') throw new Error('The audio session was hijacked.');
  },
});
