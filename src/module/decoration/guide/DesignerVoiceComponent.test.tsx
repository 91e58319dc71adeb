import { startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { Message } from 'dovra-design';
import { inject, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import type { ProgramGuide } from '../decorate/types';
import { DesignerVoiceComponent } from './DesignerVoiceComponent';

test.each(['action_activity_pause', 'message.sound.pause'] as const)(
  "the designer's voice pauses at %s",
  async (message) => {
    await startHost({ bundle: 'decoration' });
    const data = { audioFrequencyUrl: `${inject('service')}/media/voice-designer.wav` } as ProgramGuide;
    mount(<DesignerVoiceComponent data={data} isShown />);
    // A browser makes no sound before the first touch.
    await userEvent.click(document.documentElement, { force: true, position: { x: 1, y: 0 } });
    press('点击收听，设计师想对你说');
    await shows('设计师正在为你讲述设计概念');
    Message.sendMessage(message);
    // By itself the voice ends after eight seconds.
    await vi.waitFor(() => press('点击收听，设计师想对你说'), 4000);
  },
);
