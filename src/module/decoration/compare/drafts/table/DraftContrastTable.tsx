import { memo, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import type { DraftCompareInfo, PopUp } from '../types';
import { ContrastSectionHeader, type Section } from './ContrastSectionHeader';
import { BaseRows, SpaceRows } from './rows';
import { sizes } from './sizes';

export interface TableHandle {
  /** To the space at this position, or without one to the base information. */
  jumpTo(position?: number): void;
}

interface DraftContrastTableProps {
  data: DraftCompareInfo;
  open(popUp: PopUp): void;
  /** Called on every scroll event. */
  onSection(section: Section): void;
  ref: Ref<TableHandle>;
}

const ROOM_ABOVE_SPACE = 44;
const sectionHeaders = [0, 2];

/** All rows mount at once and never re-render, so that scrolling costs no script and every jump is exact. */
export const DraftContrastTable = memo(({ data, open, onSection, ref }: DraftContrastTableProps) => {
  const list = useRef<ScrollView>(null);
  const measured = useRef({ baseHeight: 0, spaceTops: [] as number[] }).current;
  const count = data.draftSimpleInfoList?.length ?? 0;
  useImperativeHandle(ref, () => ({
    jumpTo: (position) =>
      list.current?.scrollTo({
        y: position === undefined ? 0 : (measured.spaceTops[position] ?? 0) - ROOM_ABOVE_SPACE,
      }),
  }));

  return (
    <ScrollView
      ref={list}
      bounces={false}
      stickyHeaderIndices={sectionHeaders}
      scrollEventThrottle={1}
      onScroll={({ nativeEvent }) =>
        onSection(nativeEvent.contentOffset.y > measured.baseHeight + sizes.bar ? 'spaces' : 'base')
      }
    >
      <ContrastSectionHeader section="base" />
      <View
        onLayout={({ nativeEvent }) => {
          measured.baseHeight = nativeEvent.layout.height;
        }}
      >
        <BaseRows rows={data.baseInfoList} count={count} open={open} />
      </View>
      <ContrastSectionHeader section="spaces" />
      {data.spaceInfoList?.map((space, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two spaces may share a name
          key={position}
          onLayout={({ nativeEvent }) => {
            measured.spaceTops[position] = nativeEvent.layout.y;
          }}
        >
          <SpaceRows space={space} count={count} open={open} />
        </View>
      ))}
    </ScrollView>
  );
});
