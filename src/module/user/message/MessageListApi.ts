import { HttpUtil, type Id } from '@/services';

export interface Notice {
  msgId: Id;
  msgTitle?: string;
  msgContent?: string;
  createTime?: string;
  /** Despite its name, 0 means unread. */
  unread?: number;
  openPage?: string;
}

export const MessageListApi = {
  getQueryUserMessageBoxList: HttpUtil.operation('/messageBox/queryUserMessageBoxList')<
    { pageSize: number; pageNo: number; messageGroupId: number },
    { list?: Notice[]; hasNextPage?: boolean }
  >(),
};

declare global {
  interface ServiceCalls {
    MessageListApi: typeof MessageListApi;
  }
}
