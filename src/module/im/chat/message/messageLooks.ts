import type { ChatExtras } from '@kelvra/platform';
import { type ChatMessage, IMessageType, TransformStatus } from '../ChatMessage';
import { MAX_IMAGE_WIDTH, MIN_IMAGE_WIDTH } from '../chatLayout';
import { MessageUtils } from '../MessageUtils';

/** The long side is fixed, the short one follows down to a minimum. Nothing without both dimensions. */
export function thumbnailSize(extras?: ChatExtras | null): { width: number; height: number } | undefined {
  const [width, height] = [Number(extras?.imgWidth), Number(extras?.imgHeight)];
  if (!(width > 0 && height > 0)) return undefined;
  const short = Math.max(
    MIN_IMAGE_WIDTH,
    (Math.min(width, height) / Math.max(width, height)) * MAX_IMAGE_WIDTH,
  );
  return height > width
    ? { width: short, height: MAX_IMAGE_WIDTH }
    : { width: MAX_IMAGE_WIDTH, height: short };
}

export function voiceWidth(voicelength: ChatExtras['voicelength']): number {
  const seconds = Number(voicelength ?? 0) / 1000;
  return Number.isNaN(seconds) ? 80 : 80 + 10 * (Math.min(seconds, 10) - 1);
}

export function fileTitle(fileName: string | undefined, longestBase: number): string {
  if (!fileName) return 'Kelvra生活';
  const dot = fileName.lastIndexOf('.');
  return dot > longestBase ? `${fileName.slice(0, longestBase - 1)}....${fileName.slice(dot + 1)}` : fileName;
}

export function fileSizeText(fileSize: ChatExtras['fileSize']): string {
  const bytes = Number(fileSize ?? Number.NaN);
  if (!(bytes >= 0)) return '';
  if (bytes < 1024) return `${bytes}B`;
  return bytes < 1_048_576 ? `${Math.round(bytes / 1024)}KB` : `${(bytes / 1_048_576).toFixed(2)}MB`;
}

export type MenuItem = '复制' | '转文字' | '撤回';

export function menuItems(message: ChatMessage, isOwn: boolean): MenuItem[] {
  const { msgType, isTransforming, id } = message;
  const withdraw: MenuItem[] = isOwn && MessageUtils.checkMsgCanWithdraw(message) ? ['撤回'] : [];
  if (msgType === IMessageType.TEXT) return ['复制', ...withdraw];
  if (msgType !== IMessageType.VOICE) return id ? withdraw : [];
  return !isTransforming || isTransforming === TransformStatus.UNLOAD ? ['转文字', ...withdraw] : withdraw;
}

const webLink = /((?:https?:\/\/|www\.)[\w\-.~:/?#@!$&*+,;=%]*[\w/#=&%-])/i;

/** The text in pieces; those that are web links carry their address. */
export const splitLinks = (content: string): { text: string; url?: string }[] =>
  content
    .split(webLink)
    .map((text, index) =>
      index % 2 ? { text, url: /^www\./i.test(text) ? `http://${text}` : text } : { text },
    );

/** The other party may send anything, and React renders only text. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
