/*
 * Shows one room of an order's delivery: a header with the number of items, then a card for each
 * entry. An entry may be a single product or a group, so the card first brings both to the same
 * product shape. Pressing the card opens the entry itself, while the link inside it leads to the
 * logistics, or to the chat when there is no status yet.
 */
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { ChatEntry } from '@/services/chat';
import { EventFunc } from '@/services/tracking';
import { colors, looks } from '@/shared/goodsOrder/looks';
import { DeliveryProduct } from './DeliveryProduct';
import type { DeliveryEntry, DeliveryRoom } from './DeliveryProgressApi';
import { openDeliveryEntry } from './openDeliveryEntry';

interface DeliveryRoomSectionProps {
  room: DeliveryRoom;
  orderId: Id;
  navigation: Pick<Navigation, 'navigate'>;
}

export function DeliveryRoomSection({ room, orderId, navigation }: DeliveryRoomSectionProps) {
  // Adds up pieces, not cards: entries with groupNum 2, productCount 3 and neither give 5.
  const total = room.data.reduce((sum, entry) => sum + (entry.groupNum ?? 0) + (entry.productCount ?? 0), 0);

  function card(entry: DeliveryEntry, index: number) {
    const { categoryName, superKey, productStatusStr } = entry;
    // Uses || and not ??, so an empty text or a count of 0 also falls back to the group's value.
    const product = {
      categoryName,
      productImage: entry.productImage || entry.groupImage,
      productName: entry.productName || entry.groupName,
      count: entry.productCount || entry.groupNum,
    };
    // EventFunc returns a function, hence the second pair of brackets that records the click at
    // once. The route gets the card's own product fields, so the next page has them without a
    // request.
    const openLogistics = () => {
      EventFunc({ name: '商品物流卡片点击', id: 'action__goods_logistics_click' })();
      // Entries without a skuId are looked up by their id.
      const skuId = entry.skuId || entry.id;
      navigation.navigate('LogisticsInfo', { ...product, orderId, skuId, superKey, productStatusStr });
    };
    return (
      <DebouncedTouchable key={index} onPress={() => openDeliveryEntry(navigation, entry, room.isHard)}>
        <DeliveryProduct {...product}>
          {!productStatusStr && <Text style={looks.note}>暂无物流信息</Text>}
          <DebouncedTouchable
            onPress={productStatusStr ? openLogistics : () => ChatEntry.push('')}
            style={styles.link}
          >
            <Text style={[looks.text, styles.linkText]}>{productStatusStr || '联系客服'}</Text>
          </DebouncedTouchable>
        </DeliveryProduct>
      </DebouncedTouchable>
    );
  }

  // The header needs a total above 0, but the cards are drawn regardless. Comparing also keeps a
  // bare 0 from being rendered outside a Text.
  return (
    <View style={styles.section}>
      {total > 0 && (
        <View style={[looks.block, looks.spread, styles.header]}>
          <View style={styles.mark} />
          <Text style={[looks.title, looks.fill]}>{room.roomName}</Text>
          <Text style={looks.note}>共 {total} 件商品</Text>
        </View>
      )}
      {room.data.map(card)}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: PreDimens.p20, paddingBottom: PreDimens.p20, backgroundColor: PreColors.white },
  header: { gap: PreDimens.p12, paddingTop: PreDimens.p30, paddingBottom: PreDimens.p10 },
  mark: {
    width: PreDimens.p6,
    height: PreDimens.p28,
    borderRadius: PreDimens.p4,
    backgroundColor: colors.amber,
  },
  link: { paddingVertical: PreDimens.p12, paddingLeft: PreDimens.p20 },
  linkText: { color: colors.link },
});
