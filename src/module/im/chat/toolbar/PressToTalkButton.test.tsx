import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Toast } from 'dovra-design';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PressToTalkButton } from './PressToTalkButton';

test.each([
  ['NotAllowedError', '请在系统设置中允许使用麦克风'],
  ['NotReadableError', '录音失败，请重试'],
])('a microphone that answers with %s is explained by "%s"', async (reason, text) => {
  const toast = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  const microphone = vi
    .spyOn(navigator.mediaDevices, 'getUserMedia')
    .mockRejectedValue(new DOMException('', reason));
  onTestFinished(() => {
    toast.mockRestore();
    microphone.mockRestore();
  });
  mount(<PressToTalkButton onSend={vi.fn()} />);
  await drag(page.getByLabelText('按住说话').element(), 0, 0);
  await eventually(() => expect(toast.mock.calls).toEqual([[text]]));
});
