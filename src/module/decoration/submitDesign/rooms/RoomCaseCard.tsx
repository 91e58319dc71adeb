import '../models';
import { Press } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { ImageSwiper } from '@/component/browse/ImageSwiper';
import { ChooseButton } from '../../designCase/components/ChooseButton';
import { orderCountText } from '../../designCase/components/caseTiles';
import type { DnaCaseItem } from '../../designCase/DnaCaseItem';
import { store } from '../../store';
import { looks } from '../components/demandLooks';
import { trackDemand } from '../demandTracking';
import type { RoomAnswer } from '../models/answers';
import { openRoomAtlas } from '../openAtlas';

interface RoomCaseCardProps {
  navigation: Pick<Navigation, 'navigate'>;
  item: DnaCaseItem;
  index: number;
  answer: RoomAnswer;
}

export function RoomCaseCard({ navigation, item, index, answer }: RoomCaseCardProps) {
  const open = () =>
    openRoomAtlas(navigation, {
      dnaId: item.productId,
      dnaIndex: index,
      roomUsageId: answer.usageId,
      dnaRoomId: item.dnaRoomId,
      singleSpaceSelectDnaId: answer.dna.dnaId,
    });
  const choose = () => {
    store.dispatch.thirdComplexStepModel.clickSelectSingleSpace({ spaceItem: item });
    trackDemand.selectCase({ dna_type: '单空间dna', room_usageId: item.name, list_pos: index });
  };
  return (
    <View style={styles.card}>
      {item.similarityDna && <Text style={[looks.note, styles.similar]}>推荐更多相似效果图</Text>}
      <View style={styles.pictures}>
        <ImageSwiper dataSource={item.headImageList} didSelectItem={open} />
      </View>
      <View style={looks.row}>
        <Press onPress={open} style={styles.texts}>
          <Text numberOfLines={2} style={looks.text}>
            {item.name}
          </Text>
          <Text style={looks.note}>{orderCountText(item.orderCount)}</Text>
        </Press>
        <ChooseButton isChosen={item.productId === answer.dna.dnaId} onPress={choose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: PreDimens.p630, marginBottom: PreDimens.p16 },
  similar: { marginBottom: PreDimens.p28, textAlign: 'center' },
  pictures: { borderRadius: PreDimens.p12, overflow: 'hidden' },
  texts: { flex: 1, gap: PreDimens.p6, paddingVertical: PreDimens.p20, paddingRight: PreDimens.p20 },
});
