import { Picture } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import type { ProgramGuide } from '../decorate/types';
import { braced, gold, radius, width } from './guideLook';

interface RoomListProps {
  data: ProgramGuide;
  isShown: boolean;
  pushToDetailPage(): void;
}

/** The rooms one below the other, and the way on to the detail. */
export function RoomListComponent({ data, isShown, pushToDetailPage }: RoomListProps) {
  const color = data.dnaDto?.characterRgb;
  return (
    <View style={styles.card}>
      <Picture
        source={{ uri: data.dnaDto?.dnaBackgroundUrl || data.dnaBackgroundPic }}
        fallback={null}
        style={StyleSheet.absoluteFill}
      />
      <ScrollView
        scrollEnabled={isShown}
        nestedScrollEnabled={isShown}
        style={styles.scroller}
        contentContainerStyle={styles.list}
      >
        {data.roomList?.map(({ roomName, roomPictureUrl, roomDescription }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two rooms may have the same name
          <View key={index} style={styles.room}>
            <Text style={[styles.name, { color: color || gold }]}>{braced(roomName)}</Text>
            {!!roomPictureUrl && <Picture source={{ uri: roomPictureUrl }} style={styles.picture} />}
            <Text style={[styles.description, { color: color || PreColors.white }]}>{roomDescription}</Text>
          </View>
        ))}
        <View style={[PreStyles.center, styles.footer]}>
          <DebouncedTouchable onPress={pushToDetailPage} style={[PreStyles.center, styles.button]}>
            <Text style={PreStyles.tvNormalWhite}>查看方案详情</Text>
          </DebouncedTouchable>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, backgroundColor: PreColors.zepBlack },
  // Ends above the guide's dots.
  scroller: { marginBottom: 48 },
  list: { paddingTop: 72 },
  room: { gap: 14, marginTop: 50, marginHorizontal: 15 },
  name: { fontSize: 17, textAlign: 'center' },
  picture: { width: width - 30, height: (width - 30) / 1.5, borderRadius: radius },
  description: { fontSize: 14, lineHeight: 22 },
  footer: { height: 120 },
  button: {
    width: 140,
    height: 36,
    borderWidth: 2,
    borderRadius: 18,
    borderColor: PreColors.white,
    backgroundColor: PreColors.modal_transparent,
  },
});
