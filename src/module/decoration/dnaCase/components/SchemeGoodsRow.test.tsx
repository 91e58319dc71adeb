import { mount } from '@sandbox/testing/mount';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { SchemeGoodsRow } from './SchemeGoodsRow';

test('names give way to the amounts beside them', () => {
  const long = '晨光里的北欧风情大转角沙发'.repeat(4);
  mount(
    <View testID="card" style={{ width: 300 }}>
      <SchemeGoodsRow title={long} titleRight="+1820.00元" lines={[long]} amount="+890.00元" />
    </View>,
  );
  const { right } = page.getByTestId('card').element().getBoundingClientRect();
  for (const amount of ['+1820.00元', '+890.00元']) {
    const text = page.getByText(amount, { exact: true }).element();
    expect(text.scrollWidth).toBe(text.clientWidth);
    expect(text.getBoundingClientRect().right).toBeLessThanOrEqual(right);
  }
});
