import { RefreshLayout } from 'dovra-design';
import { PreDimens } from 'pre_box';
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type NativeScrollEvent, ScrollView, type ScrollViewProps, View } from 'react-native';
import { columnWidth, place } from './place';
import { WaterfallItem } from './WaterfallItem';

export interface WaterfallListProps<Item> extends ScrollViewProps {
  data?: readonly Item[] | null;
  /** Keep it stable: a new function re-renders every mounted cell. */
  renderItem(item: Item, index: number): ReactNode;
  /** By default the item's own `height`. A cell without one is measured before it is placed. */
  heightOf?(item: Item, width: number): number | undefined;
  /** A new value means that `data` starts over, and scrolls to the top. */
  revision?: unknown;
  renderHeader?(): ReactNode;
  renderFooter?(): ReactNode;
  onHeaderLayout?: ScrollViewProps['onLayout'];
  numberOfColumns?: number;
  gap?: number;
  /** How far beyond the viewport cells stay mounted, at the least. */
  expansionOfScope?: number;
  onEndReached?(): void;
  onEndReachedThreshold?: number;
  /** Cells fade and scale in. */
  animated?: boolean;
  /** Height of the blank space at the very end. */
  spacer?: number;
  /** Adds pull to refresh. */
  onRefresh?(): void;
  refreshing?: boolean;
  ref?: Ref<WaterfallList>;
}

export interface WaterfallList {
  scrollToTop(): void;
}

/** The mounted range moves in steps, so that most scroll events render nothing. */
const STEP = 200;
const MEASURED_AT_ONCE = 20;

const ownHeight = (item: unknown) => (item as { height?: number | null } | null)?.height ?? undefined;

/** Fires once per approach: again only with new content, with the next drag, or after scrolling away. */
function useEndReached(threshold: number, onEndReached?: () => void) {
  const reportedHeight = useRef<number>(undefined);
  const startOver = () => {
    reportedHeight.current = undefined;
  };
  const check = ({ contentSize, contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    const distance = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (distance > threshold) startOver();
    else if (distance < threshold && reportedHeight.current !== contentSize.height) {
      reportedHeight.current = contentSize.height;
      onEndReached?.();
    }
  };
  return { check, startOver };
}

/** A masonry list. Only the cells near the viewport are mounted. */
export function WaterfallList<Item>({
  data,
  renderItem,
  heightOf = ownHeight,
  revision,
  renderHeader,
  renderFooter,
  onHeaderLayout,
  numberOfColumns: columns = 2,
  gap = 0,
  expansionOfScope = 500,
  onEndReached,
  onEndReachedThreshold = 0,
  animated = true,
  spacer = PreDimens.p60,
  onRefresh,
  refreshing = false,
  ref,
  ...props
}: WaterfallListProps<Item>) {
  const scroll = useRef<ScrollView>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [headerHeight, setHeaderHeight] = useState(0);
  const [step, setStep] = useState(0);
  const [measured, setMeasured] = useState<Record<number, number>>({});
  const end = useEndReached(onEndReachedThreshold, onEndReached);

  const scrollToTop = useCallback(() => {
    scroll.current?.scrollTo({ y: 0, animated: false });
    setStep(0);
  }, []);
  useImperativeHandle(ref, () => ({ scrollToTop }), [scrollToTop]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new revision is the trigger
  useEffect(scrollToTop, [revision]);

  const onMeasure = useCallback((index: number, cellHeight: number) => {
    setMeasured((known) => (known[index] === cellHeight ? known : { ...known, [index]: cellHeight }));
  }, []);

  const items: readonly Item[] = Array.isArray(data) ? data : [];
  const cellWidth = columnWidth({ width, columns, gap });
  const placed = useMemo(() => {
    const heights = items.map((item, index) => heightOf(item, cellWidth) ?? measured[index]);
    return place(width ? heights : [], { width, columns, gap });
  }, [items, heightOf, measured, width, cellWidth, columns, gap]);

  const from = (step - 1) * STEP - headerHeight - expansionOfScope;
  const to = (step + 2) * STEP - headerHeight + height + expansionOfScope;
  const cells = items.slice(0, width && placed.spots.length + MEASURED_AT_ONCE).flatMap((item, index) => {
    const spot = placed.spots.at(index);
    if (spot && (spot.top + spot.height < from || spot.top > to)) return [];
    const cell = { item, width: cellWidth, left: spot?.left, top: spot?.top, animated, onMeasure };
    return (
      <WaterfallItem
        // biome-ignore lint/suspicious/noArrayIndexKey: items are arbitrary records, placed by position
        key={index}
        idx={index}
        renderContent={renderItem}
        height={heightOf(item, cellWidth)}
        {...cell}
      />
    );
  });

  return (
    <ScrollView
      scrollEventThrottle={4}
      refreshControl={onRefresh && <RefreshLayout refreshing={refreshing} onRefresh={onRefresh} />}
      {...props}
      ref={scroll}
      style={[{ flex: 1, alignSelf: 'stretch' }, props.style]}
      onLayout={(event) => {
        if (event.nativeEvent.layout.width) setSize(event.nativeEvent.layout);
        props.onLayout?.(event);
      }}
      onScrollBeginDrag={(event) => {
        // A page that failed to load gets another chance, however short the list is.
        end.startOver();
        end.check(event.nativeEvent);
        props.onScrollBeginDrag?.(event);
      }}
      onScroll={(event) => {
        setStep(Math.floor(event.nativeEvent.contentOffset.y / STEP));
        end.check(event.nativeEvent);
        props.onScroll?.(event);
      }}
    >
      <View
        onLayout={(event) => {
          if (event.nativeEvent.layout.width) setHeaderHeight(event.nativeEvent.layout.height);
          onHeaderLayout?.(event);
        }}
      >
        {renderHeader?.()}
      </View>
      <View style={{ height: placed.height }}>{cells}</View>
      {renderFooter?.()}
      <View style={{ height: spacer }} />
    </ScrollView>
  );
}
