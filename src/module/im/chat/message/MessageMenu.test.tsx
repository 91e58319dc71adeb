import { host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Toast } from 'dovra-design';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { MessageMenu } from './MessageMenu';

const refusal = '发送超过5分钟的消息不能撤回';

test.each([
  [{ answer: { code: 0, ext: { msg: refusal } } }, [[refusal]]],
  [{ status: 500 }, [['撤回失败，请稍后再试']]],
  [{ answer: { code: 1 } }, []],
])('a withdrawal that gets %j tells %j', async (answer, told) => {
  await startHost({ bundle: 'im' });
  const toast = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  onTestFinished(() => toast.mockRestore());
  const path = '/tessik-im/im/chat/message/withdraw';
  await host.answers({ path, ...answer });
  const anchor = { x: 0, y: 200, width: 100, height: 40 };
  mount(
    <MessageMenu
      message={{ id: 'a' }}
      items={['撤回']}
      anchor={anchor}
      transformVoice={vi.fn()}
      onClose={vi.fn()}
    />,
  );
  await page.getByText('撤回').click();
  await eventually(async () => expect((await host.serviceLog()).map((call) => call.path)).toContain(path));
  await eventually(() => expect(toast.mock.calls).toEqual(told));
});
