import { AppUtils } from '@/component/common/utils/AppUtils';

export const priceParts = (price: string) => ({
  amount: AppUtils.addCurrencyCommas(Number.parseInt(price, 10) || 0),
  unit: price.includes('元/m²') ? ' 元/m²' : ' 元',
});

export const tagsOf = (lable: string): string[] => lable.split(lable.includes('、') ? '、' : '，');
