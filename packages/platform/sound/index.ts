export { KeepMicrophone } from './KeepMicrophone';
export { loadSound } from './loadSound';
export type { Recording, Sound } from './sound.types';
export { startRecording } from './startRecording';
