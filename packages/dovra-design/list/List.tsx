import {
  type ComponentType,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
} from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import { useEndReached } from './useEndReached';

type RenderRow<T> = (item: T, index: number) => ReactNode;

/** An element, a component or a render function. */
export type ListPart = ComponentType | (() => ReactNode) | ReactElement | null;

type PartName = 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent';
type Parts = { [Name in PartName]?: ListPart };

export interface ListProps<T> extends Omit<FlatListProps<T>, 'data' | 'renderItem' | PartName>, Parts {
  data?: readonly T[] | null;
  renderRow?: RenderRow<T>;
  ref?: Ref<FlatList<T>>;
}

interface RowProps {
  item: unknown;
  index: number;
  renderRow: RenderRow<never>;
  /** A new value re-renders the row. */
  extraData: unknown;
}

/** The list re-renders all cells while scrolling; memoized so that unchanged rows don't. */
const Row = memo(({ item, index, renderRow }: RowProps) => renderRow(item as never, index));

const renderNothing = () => null;

/** Pages pass a new function on each render; used as a component type, it would remount and lose its state. */
function Part({ part }: { part: ComponentType | (() => ReactNode) }) {
  const isFunction = typeof part === 'function' && !part.prototype?.isReactComponent;
  if (isFunction) return (part as (props: object) => ReactNode)({});
  const Component = part as ComponentType;
  return <Component />;
}

export const drawPart = (part?: ListPart): ReactElement | null =>
  !part || isValidElement(part) ? ((part as ReactElement) ?? null) : <Part part={part as ComponentType} />;

/** The base of all lists in dovra-design and pre_box. */
export function List<T>({ data, renderRow = renderNothing, extraData, ref, ...props }: ListProps<T>) {
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<T>): ReactElement => (
      <Row item={item} index={index} renderRow={renderRow as RenderRow<never>} extraData={extraData} />
    ),
    [renderRow, extraData],
  );
  const end = useEndReached(props);
  return (
    <FlatList
      ref={ref}
      keyExtractor={(_, index) => String(index)}
      windowSize={7}
      maxToRenderPerBatch={5}
      {...props}
      {...end}
      ListHeaderComponent={drawPart(props.ListHeaderComponent)}
      ListFooterComponent={drawPart(props.ListFooterComponent)}
      ListEmptyComponent={drawPart(props.ListEmptyComponent)}
      data={Array.isArray(data) ? data : []}
      extraData={extraData}
      renderItem={renderItem}
    />
  );
}
