import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { LogCore } from './LogCore';

test('a line reaches both logs of the host, without tokens', async () => {
  LogCore.error('HomeMqtt', 'there is no host yet');
  const phone = await startHost();
  LogCore.error('HomeMqtt', 'rn://im/chat?token=abc');
  expect(phone.log).toEqual([
    { module: 'LogCoreModule', operation: 'error', args: [1, 'rn://im/chat?token=***'] },
    { module: 'LoganModule', operation: 'error', args: ['HomeMqtt', 'rn://im/chat?token=***'] },
  ]);
});
