import { Dimens } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { AfterSalesImages } from '@/component/res';
import { listOf } from '@/services';
import type { DemandRecord, StyleAnswer } from '../../api/Demand';
import type { BuildingHouseInfo, HouseLayout } from '../../api/DemandHouse';
import { looks } from '../../components/demandLooks';
import { PictureModal } from '../../components/PictureModal';
import { HouseLayoutView } from '../../floorPlan/HouseLayoutView';
import { HouseLines } from '../../floorPlan/HouseLines';
import { type Room, roomName } from '../../models/rooms';
import { SubmitDesignImages } from '../../SubmitDesignImages';
import { statusColor, submitterLine } from '../recordRules';
import type { RecordHeading } from '../StyleRecord';
import { canOpen, type RoomTile, tagsOf, thumbnailOf } from './recordedRooms';

const Section = ({ title, action, children }: { title: string; action?: ReactNode; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={looks.row}>
      <Text role="heading" style={[looks.heading, looks.fill, styles.title]}>
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);

export const RecordHeader = ({
  taskStatus,
  taskStatusStr,
  confirmUserFamilyName,
  createTime,
}: RecordHeading) => (
  <View style={[looks.row, styles.header]}>
    <Text style={[looks.note, looks.fill]}>{submitterLine(confirmUserFamilyName, createTime)}</Text>
    <Text style={[looks.heading, { color: statusColor(taskStatus) }]}>{taskStatusStr}</Text>
  </View>
);

export function HouseSection({
  house,
  layout,
  rooms,
}: {
  house: BuildingHouseInfo;
  layout: HouseLayout;
  rooms: Room[];
}) {
  const [isShowHouse, setIsShowHouse] = useState(false);
  const icon = isShowHouse ? SubmitDesignImages.house_type_selected : SubmitDesignImages.house_type;
  const toggle = (
    <Press
      aria-label="户型图"
      aria-expanded={isShowHouse}
      hitSlop={12}
      onPress={() => setIsShowHouse(!isShowHouse)}
    >
      <Image source={icon} style={styles.houseIcon} />
    </Press>
  );
  return (
    <Section title="01 房间用途" action={toggle}>
      {isShowHouse && <HouseLayoutView layout={layout} rooms={rooms} theme={3} />}
      <HouseLines house={house} dot="・" />
    </Section>
  );
}

export const StyleSection = ({ dnaStyleName, answerMaps }: StyleAnswer) => (
  <Section title="02 整体风格">
    <Text style={looks.text}>{dnaStyleName}</Text>
    <View style={styles.grid}>
      {listOf(answerMaps).map(({ labelId, labelName, imgUrl }) => (
        <View key={`${labelId}/${labelName}`} style={looks.centered}>
          <Picture source={{ uri: imgUrl }} style={[styles.thumbnail, styles.color]} />
          <Text style={looks.note}>{labelName}</Text>
        </View>
      ))}
    </View>
  </Section>
);

interface RoomsSectionProps {
  record: DemandRecord;
  rooms: RoomTile[];
  onRoom(room: RoomTile): void;
}

export const RoomsSection = ({ record, rooms, onRoom }: RoomsSectionProps) => (
  <Section title="03 全屋效果">
    <View style={styles.grid}>
      {rooms.map((room) => (
        <DebouncedTouchable
          key={room.roomId}
          aria-label={roomName(room)}
          disabled={!canOpen(record, room)}
          onPress={() => onRoom(room)}
        >
          <View style={[looks.centered, styles.tile]}>
            <Picture
              source={{ uri: room.backgroundImage }}
              style={[StyleSheet.absoluteFill, !room.dnaImageIsReal && styles.standIn]}
            />
            {room.dnaImageIsReal ? <View style={[StyleSheet.absoluteFill, styles.veil]} /> : null}
            <Text style={[looks.heading, room.dnaImageIsReal && styles.onPicture]}>{roomName(room)}</Text>
            <View style={[looks.wrap, styles.tags]}>
              {tagsOf(record, room).map((tag) => (
                <Text key={tag} style={styles.tag}>
                  {tag}
                </Text>
              ))}
            </View>
          </View>
        </DebouncedTouchable>
      ))}
    </View>
  </Section>
);

export function NeedsSection({ description, documents = [], onAdd }: DemandRecord & { onAdd?(): void }) {
  const [index, setIndex] = useState<number>();
  const pictures = documents.map(({ url }) => thumbnailOf(url ?? ''));
  return (
    <Section title="04 补充需求">
      {description ? <Text style={looks.text}>{description}</Text> : null}
      <View style={styles.grid}>
        {pictures.map((uri, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture can be added twice
          <Press key={place} aria-label={`图片${place + 1}`} onPress={() => setIndex(place)}>
            <Picture source={{ uri }} style={styles.thumbnail} />
          </Press>
        ))}
        {onAdd && (
          <DebouncedTouchable aria-label="补充需求" onPress={onAdd}>
            <Image source={AfterSalesImages.add_pic} style={styles.thumbnail} />
          </DebouncedTouchable>
        )}
      </View>
      <PictureModal pictures={pictures} index={index} onClose={() => setIndex(undefined)} />
    </Section>
  );
}

const gap = Dimens.p16;
const cellWidth = (columns: number) =>
  Math.floor((Dimens.fill_width - Dimens.p80 - gap * (columns - 1)) / columns);

const styles = StyleSheet.create({
  header: { height: Dimens.p100, paddingHorizontal: Dimens.p40, backgroundColor: PreColors.Grey.grey_16 },
  section: { paddingHorizontal: Dimens.p40, paddingVertical: Dimens.p28, gap: Dimens.p20 },
  title: { fontSize: Dimens.p36 },
  houseIcon: { width: Dimens.p56, height: Dimens.p56 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap },
  thumbnail: { width: cellWidth(4), height: cellWidth(4), borderRadius: Dimens.p8 },
  color: {
    height: Dimens.p96,
    marginBottom: Dimens.p8,
    borderWidth: Dimens.PIXEL,
    borderColor: PreColors.line,
  },
  tile: { width: cellWidth(2), height: Dimens.p240, borderRadius: Dimens.p12, overflow: 'hidden' },
  standIn: { opacity: 0.3 },
  veil: { backgroundColor: 'rgba(0,0,0,0.1)' },
  onPicture: {
    paddingHorizontal: Dimens.p20,
    borderRadius: Dimens.p8,
    lineHeight: Dimens.p52,
    color: PreColors.white,
    backgroundColor: PreColors.modal_transparent_3,
  },
  tags: { justifyContent: 'center', gap: Dimens.p8, marginTop: Dimens.p12, marginHorizontal: Dimens.p12 },
  tag: {
    paddingHorizontal: Dimens.p10,
    borderRadius: Dimens.p6,
    fontSize: Dimens.p20,
    lineHeight: Dimens.p34,
    color: PreColors.white,
    backgroundColor: PreColors.modal_transparent,
  },
});
