import { DURATION, type ResponseEnvelope } from 'pre_box';
import { TypeCode } from '../common/constants/TypeCode';
import type { PageViews } from './BasePage';

/** The state of a page with a paged list. */
interface PagedList<Item = unknown> {
  /** True until the first items have been shown. */
  firstIn: boolean;
  dataList: Item[];
  /** The page to request next, counted from 1. */
  page: number;
  totalPages: number;
  pageCount: number;
  showLoading: boolean;
  request: boolean;
}

interface ListPage<Item> {
  refs: PageViews;
  state: Pick<PagedList<Item>, 'firstIn' | 'dataList' | 'page'>;
  setState(change: Partial<PagedList<Item>>): void;
}

export interface ListAnswer<Item = unknown> {
  code: number;
  data?: { list?: Item[]; pageCount?: number; pager?: { totalPage?: number; pageCount?: number } };
  msg?: string;
}

const itemsOf = <Item>({ data }: ListAnswer<Item>): Item[] => data?.list ?? [];
const isSuccess = ({ code }: ListAnswer): boolean => code === 1;

const sizeOf = ({ data }: ListAnswer) => ({
  totalPages: data?.pager?.totalPage ?? 0,
  pageCount: (data?.pageCount && data.pager?.pageCount) || 0,
});

const showNothing = ({ refs }: Pick<ListPage<never>, 'refs'>): void =>
  refs.loading?.processContent(TypeCode.PAGE_NO_CONTENT);

/** The base of the classes that load data for a page: applies a response to the page's state. */
export class BaseAction {
  /** A response without content counts as a failure, also when its code is that of a success. */
  static successCallBack<Payload>(
    page: { refs: PageViews },
    response: ResponseEnvelope<Payload>,
    next: () => void,
  ): void {
    if (!response.obj) {
      BaseAction.failCallBack(page, response);
      return;
    }
    page.refs.loading?.stopAnimation();
    next();
  }

  static failCallBack({ refs }: { refs: PageViews }, response?: { code?: number }): void {
    refs.loading?.processWrongCode(response?.code);
  }

  /** `extra` gets the response that brought the first items. */
  static handleCallBack<Item>(
    page: ListPage<Item>,
    mode: number,
    response: ListAnswer<Item>,
    extra?: (response: ListAnswer<Item>) => void,
  ): void {
    const { firstIn } = page.state;
    if (mode === TypeCode.REFRESH) {
      if (firstIn) BaseAction.firstInCallBack(page, response, extra);
      else BaseAction.refreshCallBack(page, response);
    } else if (mode === TypeCode.LOAD_MORE) {
      if (firstIn) BaseAction.firstLoadMoreCallBack(page, response);
      else BaseAction.loadMoreList(page, response);
    }
  }

  static firstInCallBack<Item>(
    page: ListPage<Item>,
    response: ListAnswer<Item>,
    extra?: (response: ListAnswer<Item>) => void,
  ): void {
    if (!isSuccess(response)) return;
    extra?.(response);
    const dataList = itemsOf(response);
    if (!dataList.length) {
      showNothing(page);
      return;
    }
    page.refs.loading?.stopAnimation();
    page.setState({
      ...sizeOf(response),
      request: false,
      firstIn: false,
      page: page.state.page + 1,
      dataList,
      showLoading: false,
    });
  }

  /** The old items are gone whatever the response is. */
  static refreshCallBack<Item>(page: ListPage<Item>, response: ListAnswer<Item>): void {
    page.state.dataList.length = 0;
    if (isSuccess(response)) {
      page.refs.loading?.stopAnimation();
      const { pageCount } = sizeOf(response);
      page.setState({ dataList: itemsOf(response), showLoading: false, page: 2, pageCount });
    } else if (response.msg) {
      page.refs.toast?.show(response.msg, DURATION.LENGTH_SHORT);
    }
  }

  /** A load-more before any items have arrived counts as the first load. */
  static firstLoadMoreCallBack<Item>(page: ListPage<Item>, response: ListAnswer<Item>): void {
    if (!isSuccess(response)) return;
    const dataList = itemsOf(response);
    if (dataList.length) page.setState({ firstIn: false, dataList, showLoading: false });
    else showNothing(page);
  }

  static loadMoreList<Item>(page: ListPage<Item>, response: ListAnswer<Item>): void {
    if (!isSuccess(response)) return;
    const items = itemsOf(response);
    if (items.length) {
      const { dataList, page: number } = page.state;
      page.setState({ ...sizeOf(response), dataList: [...dataList, ...items], page: number + 1 });
    } else {
      page.refs.toast?.show('没有更多了', DURATION.LENGTH_SHORT);
      showNothing(page);
    }
  }
}
