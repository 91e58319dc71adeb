import { createContext, useContext } from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import { View as ToolkitView } from 'react-native-web';
import { RefreshControl } from './RefreshControl';
import { ScrollView } from './ScrollView';

/** The direction of the enclosing list. */
const ListDirection = createContext<'across' | 'down' | null>(null);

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

export const renderScrollComponent = (props: ScrollViewProps) => <ListScroll {...props} />;
