import type { ChatMessage } from '../ChatMessage';

export interface Anchor {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What rows ask of the room. The object must be stable, or every row renders again. */
export interface MessageActions {
  onReSend(messages: ChatMessage[]): void;
  onPlayAudio(message: ChatMessage): void;
  onPlayVideo(url?: string): void;
  onImagePress(message: ChatMessage): void;
  onCardPress(message: ChatMessage): void;
  onFilePress(message: ChatMessage): void;
  onReEditMsg(text: string): void;
  onReadMessage(message: ChatMessage): void;
  onLongPress(message: ChatMessage, isOwn: boolean, anchor: Anchor): void;
}

export interface ContentProps {
  message: ChatMessage;
  isOwn: boolean;
  actions: MessageActions;
  /** Spread on a `Press` to give it the long-press menu. */
  menuTrigger: { onLongPress(): void; delayLongPress: number };
}
