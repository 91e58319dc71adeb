import type { Navigation } from 'pre_box';
import type { SkuGood } from './SkuOrderApi';

export function openSkuGood(navigation: Pick<Navigation, 'navigate'>, good: SkuGood): void {
  const { skuType, skuId, productName: skuName } = good;
  if (skuType === 0 || skuType === 7) {
    navigation.navigate('SoftSkuDetailPage', { skuId, furnitureType: skuType === 7 ? 3 : 0, skuName });
  } else if (skuType === 15 || skuType === 16) {
    navigation.navigate('CurtainSkuDetailPage', { groupId: skuId, type: 1, skuName });
  } else {
    navigation.navigate('HardSkuDetailPage', { skuId, skuName });
  }
}
