import { RefreshLayout } from 'dovra-design';
import { List } from 'dovra-design/core';
import { useState } from 'react';
import { usePagedList } from '@/component/list/usePagedList';
import { type Load, LoadView } from '@/component/load';
import { listOf } from '@/services';
import { looks } from '@/shared/goodsOrder/looks';
import { NoOrders } from '../goods/NoOrders';
import { OrderCard } from './cards/OrderCard';
import { fetchArtPage, type OrderLists, type OrderRow, pageSize } from './OrderListService';
import type { OrderActions } from './useOrderActions';

interface OrderTabProps {
  orders: Load<OrderLists>;
  list: keyof OrderLists;
  actions: OrderActions;
}

export function OrderTab({ orders, list, actions }: OrderTabProps) {
  const body = (lists: OrderLists) => {
    const rows = lists[list];
    if (!rows) return <NoOrders />;
    const Rows = list === 'artOrderList' && rows.length >= pageSize ? PagedCards : Cards;
    return <Rows rows={rows} refresh={orders.refresh} actions={actions} />;
  };
  return <LoadView {...orders}>{body}</LoadView>;
}

interface CardsProps extends Pick<OrderTabProps, 'actions'> {
  rows: readonly OrderRow[];
  refresh(): Promise<unknown>;
  onEndReached?(): void;
}

function Cards({ rows, refresh, actions, onEndReached }: CardsProps) {
  const [isPulled, setIsPulled] = useState(false);
  const pull = () => {
    setIsPulled(true);
    refresh().then(() => setIsPulled(false));
  };
  return (
    <List
      data={listOf(rows)}
      renderRow={(row) => <OrderCard row={row} actions={actions} />}
      keyExtractor={({ orderType, orderId }, index) => `${orderType} ${orderId ?? index}`}
      initialNumToRender={1}
      onEndReached={onEndReached}
      refreshControl={<RefreshLayout refreshing={isPulled} onRefresh={pull} />}
      style={looks.page}
      contentContainerStyle={looks.listEnd}
    />
  );
}

/** The order response holds one page of art orders; when that is full, the paged list takes over. */
function PagedCards({ rows, refresh, ...props }: CardsProps) {
  const pages = usePagedList(fetchArtPage, [], { endsBy: 'totalPage', keyOf: ({ orderId }) => orderId });
  const refreshAll = () => Promise.all([refresh(), pages.refresh()]);
  const hasArrived = pages.status === 'success';
  return (
    <Cards
      {...props}
      rows={hasArrived ? pages.data : rows}
      refresh={refreshAll}
      onEndReached={() => hasArrived && void pages.loadMore()}
    />
  );
}
