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

export const MessageBoxApi = {
  queryUnReadMessageCount: (params: BoxParams & { messageGroupId: number }) =>
    PayloadHttpUtil.post<ResponseEnvelope<UnreadGroup[]>>(URLConst.MESSAGE_BOX_UNREAD_MESSAGE, params),
  queryReadMessage: (params: BoxParams & { msgId: string | number }) =>
    PayloadHttpUtil.post<ResponseEnvelope>(URLConst.MESSAGE_BOX_READ_MESSAGE, params),
  queryAllReadMessage: (params: BoxParams) =>
    PayloadHttpUtil.post<ResponseEnvelope>(URLConst.MESSAGE_BOX_READ_ALL_MESSAGE, params),
};

export const isDone = ({ code, success }: ResponseEnvelope): boolean => code === 1 && success === true;
