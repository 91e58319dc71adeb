import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import type { FlatListProps, ScrollViewProps, SectionListProps, ViewProps } from 'react-native';
import {
  FlatList as ToolkitFlatList,
  SectionList as ToolkitSectionList,
  View as ToolkitView,
} from 'react-native-web';
import { VirtualizedListContextResetter } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext.js';
import { RefreshControl } from './RefreshControl';
import { ScrollView } from './ScrollView';

type Direction = 'across' | 'down';
const ListDirection = createContext<Direction | null>(null);

/** Lists in here stand alone, even when a row of another list has opened the window around them. */
export const OwnWindow = ({ children }: { children: ReactNode }) => (
  <VirtualizedListContextResetter>
    <ListDirection value={null}>{children}</ListDirection>
  </VirtualizedListContextResetter>
);

interface ListScrollProps extends ScrollViewProps {
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
}

/** What a list scrolls in. A list inside another one of the same direction scrolls with it. */
function ListScroll({ onRefresh, refreshing, ...props }: ListScrollProps) {
  const direction: Direction = props.horizontal ? 'across' : 'down';
  if (useContext(ListDirection) === direction) return <ToolkitView {...(props as ViewProps)} />;
  const refreshControl =
    props.refreshControl ??
    (onRefresh ? <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} /> : undefined);
  return (
    <ListDirection value={direction}>
      <ScrollView {...props} refreshControl={refreshControl} />
    </ListDirection>
  );
}

const renderScrollComponent = (props: ScrollViewProps) => <ListScroll {...props} />;

// biome-ignore lint/suspicious/noExplicitAny: the toolkit's lists take rows of any kind
type AnyRow = any;

export function FlatList(props: FlatListProps<AnyRow>) {
  const List = ToolkitFlatList as ComponentType<FlatListProps<AnyRow>>;
  return <List renderScrollComponent={renderScrollComponent} {...props} />;
}

export function SectionList(props: SectionListProps<AnyRow>) {
  const List = ToolkitSectionList as ComponentType<SectionListProps<AnyRow>>;
  return <List renderScrollComponent={renderScrollComponent} {...props} />;
}
