import { isOwnAddress } from '@/services';
import { type ChatMessage, IMessageType } from '../ChatMessage';
import { ImNativeUtils } from '../ImNativeUtils';
import { MessageUtils } from '../MessageUtils';
import { UrlDispatcher } from '../UrlDispatcher';

const needsToken = /WebStyleSubmitDetailPage|WebRequestDetailPage/;

export async function onCardPress({ extras }: ChatMessage): Promise<void> {
  const url = extras?.appRouter;
  if (typeof url !== 'string' || !url) return;
  // The address comes from the other party, so the session goes to our own servers only.
  const isSigned = needsToken.test(url) && isOwnAddress(url);
  await UrlDispatcher.push(isSigned ? `${url}&token=${await ImNativeUtils.getToken()}` : url);
}

/** Opens the host's viewer over all pictures of the list, oldest first. */
export function openPicture(pressed: ChatMessage, messages: ChatMessage[]): void {
  const { getMessageId } = MessageUtils;
  const pictures = messages.filter(({ msgType }) => msgType === IMessageType.IMAGE).reverse();
  const index = pictures.findIndex((picture) => getMessageId(picture) === getMessageId(pressed));
  const imgListBeen = pictures.map(({ extras }) => ({ imgUrl: extras?.fileUrl || extras?.thumbUrl || '' }));
  ImNativeUtils.redirectLargeImage(JSON.stringify({ index, imgListBeen }));
}
