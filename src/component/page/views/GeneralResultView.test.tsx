import { mount } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { GeneralResultView } from './GeneralResultView';

test('the bubble leaves the button under it pressable, and a custom description replaces the bullets', async () => {
  const pay = vi.fn();
  const actions = [{ text: '立即支付', primary: true, onPress: pay }, { text: '返回' }];
  const props = { actions, desc: ['合同已生成'], specialText: '保价期还剩 3 天' };
  const { draw } = mount(<GeneralResultView {...props} special />);
  await page.getByRole('button', { name: '立即支付' }).click();
  expect(pay).toHaveBeenCalledOnce();
  expect(document.body.textContent).toMatch(/提交签约成功.*合同已生成.*保价期/);
  draw(<GeneralResultView {...props} customDesc={() => null} />);
  expect(document.body.textContent).not.toMatch(/合同已生成|保价期/);
});
