import { RefreshLayout } from 'dovra-design';
import { List } from 'dovra-design/core';
import { useEffect, useRef, useState } from 'react';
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
    return <Rows rows={rows} orders={orders} actions={actions} />;
  };
  return <LoadView {...orders}>{body}</LoadView>;
}

interface CardsProps extends Omit<OrderTabProps, 'list'> {
  rows: readonly OrderRow[];
  onEndReached?(): void;
}

function Cards({ rows, orders, actions, onEndReached }: CardsProps) {
  const [isPulled, setIsPulled] = useState(false);
  const pull = () => {
    setIsPulled(true);
    orders.refresh().then(() => setIsPulled(false));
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
function PagedCards({ rows, ...props }: CardsProps) {
  const pages = usePagedList(fetchArtPage, [], { endsBy: 'totalPage', keyOf: ({ orderId }) => orderId });
  const firstRows = useRef(rows);
  const { refresh, loadMore } = pages;
  useEffect(() => {
    if (rows !== firstRows.current) refresh();
  }, [rows, refresh]);
  return (
    <LoadView {...pages} emptyText="您名下还没有订单哦">
      {(loaded) => <Cards {...props} rows={loaded} onEndReached={() => loadMore()} />}
    </LoadView>
  );
}
