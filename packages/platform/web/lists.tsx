import { type ComponentType, useContext } from 'react';
import type { FlatListProps, ScrollViewProps, SectionListProps, ViewProps } from 'react-native';
import {
  FlatList as ToolkitFlatList,
  SectionList as ToolkitSectionList,
  View as ToolkitView,
} from 'react-native-web';
import { ListDirection } from './OwnWindow';
import { RefreshControl } from './RefreshControl';
import { ScrollView } from './ScrollView';

interface ListScrollProps extends ScrollViewProps {
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
}

/** What a list scrolls in. A list inside another one of the same direction scrolls with it. */
function ListScroll({ onRefresh, refreshing, ...props }: ListScrollProps) {
  const direction = props.horizontal ? 'across' : 'down';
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

// biome-ignore lint/suspicious/noExplicitAny: React Native's lists take rows of any kind
type AnyRow = any;

export function FlatList(props: FlatListProps<AnyRow>) {
  const List = ToolkitFlatList as ComponentType<FlatListProps<AnyRow>>;
  return <List renderScrollComponent={renderScrollComponent} {...props} />;
}

export function SectionList(props: SectionListProps<AnyRow>) {
  const List = ToolkitSectionList as ComponentType<SectionListProps<AnyRow>>;
  return <List renderScrollComponent={renderScrollComponent} {...props} />;
}
