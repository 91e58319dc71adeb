import { createRef, useState, useSyncExternalStore } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { DnaCaseItem } from '../../designCase/DnaCaseItem';

function createListScroll() {
  const list = createRef<FlatList<DnaCaseItem>>();
  const listeners = new Set<() => void>();
  let offsetY = 0;
  return {
    list,
    offset: () => offsetY,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offsetY = nativeEvent.contentOffset.y;
      for (const listener of listeners) listener();
    },
    scrollTo: (offset: number) => list.current?.scrollToOffset({ offset, animated: true }),
    /** A sheet's list unmounts while another page covers it. */
    restore: () => list.current?.scrollToOffset({ offset: offsetY, animated: false }),
    forget() {
      offsetY = 0;
    },
  };
}

export type ListScroll = ReturnType<typeof createListScroll>;

/** The scroll position of a list of cases, kept outside of React's state so that scrolling re-renders no page. */
export const useListScroll = (): ListScroll => useState(createListScroll)[0];

export const useIsPast = (scroll: ListScroll, offset: number) =>
  useSyncExternalStore(scroll.subscribe, () => Math.round(scroll.offset()) >= Math.round(offset));
