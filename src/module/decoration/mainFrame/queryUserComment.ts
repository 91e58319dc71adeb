import type { ChangingPage } from '@/component/page/ChangingPage';
import type { UserComment } from './MainFrame';
import { MainFrameService } from './MainFrameService';

export interface CommentState {
  pageNo: number;
  commentList: UserComment[];
  totalPages: number;
  isShowAllList: boolean;
  /** Keeps the list from asking for a page twice. */
  allowRequest: boolean;
  showLoading: boolean;
}

const pageSize = 10;

/** The next page of what owners say. After a failure the list asks no further until it is opened again. */
export function queryUserComment(page: ChangingPage<CommentState>): void {
  const { pageNo } = page.state;
  const fail = () => page.setState({ showLoading: false });
  page.setState({ allowRequest: false });
  MainFrameService.queryUserComment(
    page,
    { pageSize, pageNo },
    ({ obj }) => {
      if (!obj) {
        fail();
        return;
      }
      const { totalPages } = obj;
      page.setState({
        commentList: [...page.state.commentList, ...(obj.list ?? [])],
        totalPages,
        pageNo: totalPages > obj.pageNo ? pageNo + 1 : pageNo,
        isShowAllList: totalPages === obj.pageNo,
        allowRequest: true,
        showLoading: false,
      });
    },
    fail,
  );
}
