import type { ResponseEnvelope } from 'pre_box';
import { PayloadHttpUtil, URLConst } from '@/services';

/** How many messages of a group wait, and the newest of them. */
interface UnreadGroup {
  messageGroupId: number;
  count: number;
  msgContent: string;
  createTime: string;
}

/** Asks for the whole envelope, since a refusal changes nothing and is no error. */
interface BoxParams {
  needResult: true;
}

const { paths } = URLConst;

export const MessageBoxApi = {
  queryUnReadMessageCount: PayloadHttpUtil.operation(paths.MESSAGE_BOX_UNREAD_MESSAGE)<
    BoxParams & { messageGroupId: number },
    UnreadGroup[]
  >(),
  queryReadMessage: PayloadHttpUtil.operation(paths.MESSAGE_BOX_READ_MESSAGE)<
    BoxParams & { msgId: string | number }
  >(),
  queryAllReadMessage: PayloadHttpUtil.operation(paths.MESSAGE_BOX_READ_ALL_MESSAGE)<BoxParams>(),
};

export const isDone = ({ code, success }: ResponseEnvelope): boolean => code === 1 && success === true;

declare global {
  interface ServiceCalls {
    MessageBoxApi: typeof MessageBoxApi;
  }
}
