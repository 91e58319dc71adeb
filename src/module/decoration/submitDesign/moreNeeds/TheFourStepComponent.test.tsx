import { host, startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { store } from '../../store';
import TheFourStepComponent from './TheFourStepComponent';

test('once the demand has been sent, the way back leads out of the wizard', async () => {
  await startHost({ app: 'tessik' });
  await host.answers({ path: '/designDemand/sendToUserAffirm', answer: { code: 1, obj: {} } });
  const routes = await openScreen(TheFourStepComponent, { store, isAbove: true });
  await eventually(() => press('发送给用户'));
  await eventually(() => press('确定'));
  await eventually(() =>
    expect(told('sendMessage').flat()).toContain('message.decoration.submit.design.demand'),
  );
  press('上一步');
  await eventually(() => expect(told('finish')).toHaveLength(1));
  expect(routes()).toHaveLength(2);
});
