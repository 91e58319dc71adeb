import { List } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { empty_space_image } from '../../dnaCase/DnaModuleImages';
import { compareStyles } from '../compareStyles';
import { AlbumPicture, CompareFrame, SectionBar } from './parts';
import { Strip } from './Strip';
import type { PictureTable, SolutionHead } from './tables';
import type { ContrastRoom } from './types';

const renderSpace = ([name, row]: [string, (ContrastRoom | undefined)[]], position: number) => (
  <>
    <SectionBar title={name} />
    <Strip number={position + 1}>
      {row.map((room, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the columns have no ids and keep their order
        <View key={column} style={[compareStyles.centered, styles.cell]}>
          {room ? (
            <AlbumPicture uri={room.roomHeadImgURL} album={room.roomImgList} style={styles.picture} />
          ) : (
            <Image aria-label="无此空间" source={empty_space_image} style={styles.picture} />
          )}
        </View>
      ))}
    </Strip>
  </>
);

interface DnaImageCompareViewProps {
  titleData: SolutionHead[];
  imgCompareList: PictureTable;
}

export function DnaImageCompareView({ titleData, imgCompareList }: DnaImageCompareViewProps) {
  const spaces = useMemo(() => [...imgCompareList], [imgCompareList]);
  return (
    <CompareFrame titleData={titleData}>
      <List data={spaces} renderRow={renderSpace} initialNumToRender={4} windowSize={3} />
    </CompareFrame>
  );
}

const { p10, p212, p236, p320, p340 } = PreDimens;

const styles = StyleSheet.create({
  cell: { width: p340, height: p236 },
  picture: { width: p320, height: p212, borderRadius: p10 },
});
