/*
 * Cuts the price and tag texts of a package into the parts shown on screen.
 */
import { amount } from '@/component/common/money/amount';

/**
 * A text that doesn't start with a number counts as 0.
 */
export const priceParts = (price: string) => ({
  amount: amount(Number.parseInt(price, 10) || 0, { grouped: true }),
  unit: price.includes('元/m²') ? ' 元/m²' : ' 元',
});

/**
 * '、' takes precedence, so a '，' beside it stays inside its tag.
 */
export const tagsOf = (lable: string): string[] => lable.split(lable.includes('、') ? '、' : '，');
