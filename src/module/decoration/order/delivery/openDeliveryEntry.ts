import type { Navigation } from 'pre_box';
import type { DeliveryEntry } from './DeliveryProgressApi';

export function openDeliveryEntry(
  navigation: Pick<Navigation, 'navigate'>,
  entry: DeliveryEntry,
  isHard: boolean,
): void {
  const { groupId = '', groupType, furnitureType, categoryName: skuName } = entry;
  const isCabinet = groupType === (isHard ? 9 : 10);
  if (isHard && (furnitureType === 18 || groupType === 16)) {
    navigation.navigate('CurtainSkuDetailPage', { groupId, type: 1, skuName });
  } else if (isCabinet) {
    const { queryList, groupName: title, groupImage: headerImage } = entry;
    navigation.navigate('CustomAmbryDetailPage', { queryList, title, headerImage });
  } else if (isHard) {
    navigation.navigate('HardSkuDetailPage', { skuId: entry.skuId, type: 1, skuName });
  } else if (groupType) {
    navigation.navigate('CurtainSkuDetailPage', { groupId, type: 1 });
  } else {
    navigation.navigate('SoftSkuDetailPage', { skuId: entry.skuId || entry.id, furnitureType, skuName });
  }
}
