/*
 * Wraps the platform's scroll view with a refresh header that opens by itself on a pull.
 * `refreshing` is not handed to the header: an effect watches it and closes the header through a
 * ref when it falls.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { RefreshLayout } from './RefreshLayout';

export interface RefreshScrollViewProps extends ScrollViewProps {
  /** "home" or "gif" for an animated header, nothing for the classic one. */
  refreshType?: string;
  /**
   * Absent or 0 means 100.
   */
  pullHeight?: number;
  onRefresh?: () => void;
  /** The header closes when this changes from true to false. */
  refreshing?: boolean;
  ref?: Ref<RefreshScrollView>;
}

export interface RefreshScrollView {
  readonly scrollViewRef: ScrollView | null;
}

const { CLASSIC, GIF, GIF_HOME } = RefreshLayout.HeaderStyles;

export function RefreshScrollView({ ref, ...props }: RefreshScrollViewProps) {
  const { refreshType, pullHeight, onRefresh, refreshing } = props;
  const scroll = useRef<ScrollView>(null);
  const control = useRef<RefreshLayout>(null);
  useImperativeHandle(ref, () => ({
    // A getter, so the caller reads the scroll view mounted at that moment rather than an earlier
    // null.
    get scrollViewRef() {
      return scroll.current;
    },
  }));

  // Holds the value of the previous run. True then false or undefined closes the header; undefined
  // then false, or false on mounting, does nothing.
  const wasRefreshing = useRef(refreshing);
  useEffect(() => {
    if (wasRefreshing.current && !refreshing) control.current?.finishRefresh();
    wasRefreshing.current = refreshing;
  }, [refreshing]);

  // Any non-empty type other than "home" gives the plain animated header.
  const animated = refreshType === 'home' ? GIF_HOME : GIF;
  return (
    <ScrollView
      style={{ flex: 1 }}
      {...props}
      ref={scroll}
      refreshControl={
        <RefreshLayout
          ref={control}
          headerStyle={refreshType ? animated : CLASSIC}
          pullHeight={pullHeight || 100}
          onRefresh={onRefresh}
        />
      }
    />
  );
}
