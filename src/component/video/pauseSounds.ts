import { Message } from 'dovra-design';

/** Pauses what plays in all bundles. A recording needs that first, as it would hear it. */
export const pauseSounds = (): void => Message.sendMessage('message.sound.pause');
