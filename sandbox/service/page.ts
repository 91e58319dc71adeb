import { number } from './endpoint';

/** One page of a list, as clients ask for it: pages count from 1. */
export function pageOf<Item>(list: Item[], pageNo: unknown, pageSize: unknown) {
  const size = Math.max(1, number(pageSize, 10));
  const page = Math.max(1, number(pageNo, 1));
  const totalPages = Math.ceil(list.length / size);
  return {
    items: list.slice((page - 1) * size, page * size),
    pageNo: page,
    totalPages,
    hasNextPage: page < totalPages,
  };
}
