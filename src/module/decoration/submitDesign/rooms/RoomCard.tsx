import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { looks } from '../components/demandLooks';
import { hasCase, type RoomAnswer } from '../models/answers';
import { type Room, roomName } from '../models/rooms';
import { SubmitDesignImages } from '../SubmitDesignImages';

const MOST_LABELS = 5;

export function RoomCard({ room, answer, onPress }: { room: Room; answer?: RoomAnswer; onPress(): void }) {
  const configured = hasCase(answer) ? answer : undefined;
  return (
    <DebouncedTouchable aria-label={roomName(room)} onPress={onPress} style={styles.card}>
      <Picture
        source={{ uri: configured ? configured.dna.headImgUrl : room.backgroundImage }}
        style={styles.picture}
      />
      <View style={[looks.centered, styles.veil, configured ? styles.dark : styles.pale]}>
        <Text style={[looks.heading, styles.name, configured && styles.onPicture]}>{roomName(room)}</Text>
        {configured ? (
          <View style={[looks.wrap, styles.labels]}>
            {[...configured.use, ...configured.live].slice(0, MOST_LABELS).map(({ labelId, labelName }) => (
              <Text key={labelId} style={[looks.note, looks.white, styles.label]}>
                {labelName}
              </Text>
            ))}
          </View>
        ) : (
          <Image source={SubmitDesignImages.canSetting} style={styles.badge} />
        )}
      </View>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  card: {
    height: PreDimens.p260,
    marginHorizontal: PreDimens.p40,
    marginBottom: PreDimens.p24,
    borderRadius: PreDimens.p16,
    overflow: 'hidden',
    backgroundColor: PreColors.gray_five,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  veil: { flex: 1, gap: PreDimens.p20 },
  dark: { backgroundColor: 'rgba(0,0,0,0.1)' },
  pale: { backgroundColor: 'rgba(255,255,255,0.6)' },
  name: { fontSize: PreDimens.p40 },
  onPicture: { color: PreColors.white, textShadowColor: 'rgba(0,0,0,0.7)', textShadowRadius: 6 },
  labels: { justifyContent: 'center', gap: PreDimens.p10, paddingHorizontal: PreDimens.p20 },
  label: {
    paddingHorizontal: PreDimens.p14,
    lineHeight: PreDimens.p44,
    borderRadius: PreDimens.p22,
    overflow: 'hidden',
    backgroundColor: PreColors.modal_transparent,
  },
  badge: { width: PreDimens.p152, height: PreDimens.p52 },
});
