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

type RenderRow<T> = (item: T, index: number) => ReactNode;

/** A view, or what draws one. */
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
  /** Another value draws the row again. */
  extraData: unknown;
}

/** The list redraws all its cells while it scrolls; a row whose data and builder stayed the same does not. */
const Row = memo(({ item, index, renderRow }: RowProps) => renderRow(item as never, index));

const drawNothing = () => null;

/** Pages hand over a new function at each drawing; as a component of its own it would lose its state each time. */
function Part({ part }: { part: ComponentType | (() => ReactNode) }) {
  const isFunction = typeof part === 'function' && !part.prototype?.isReactComponent;
  if (isFunction) return (part as (props: object) => ReactNode)({});
  const Component = part as ComponentType;
  return <Component />;
}

export const drawPart = (part?: ListPart): ReactElement | null =>
  !part || isValidElement(part) ? ((part as ReactElement) ?? null) : <Part part={part as ComponentType} />;

/** The one list under all others, of the kit and of the frame. */
export function List<T>({ data, renderRow = drawNothing, extraData, ref, ...props }: ListProps<T>) {
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<T>): ReactElement => (
      <Row item={item} index={index} renderRow={renderRow as RenderRow<never>} extraData={extraData} />
    ),
    [renderRow, extraData],
  );
  return (
    <FlatList
      ref={ref}
      keyExtractor={(_, index) => String(index)}
      windowSize={7}
      maxToRenderPerBatch={5}
      {...props}
      ListHeaderComponent={drawPart(props.ListHeaderComponent)}
      ListFooterComponent={drawPart(props.ListFooterComponent)}
      ListEmptyComponent={drawPart(props.ListEmptyComponent)}
      data={Array.isArray(data) ? data : []}
      extraData={extraData}
      renderItem={renderItem}
    />
  );
}
