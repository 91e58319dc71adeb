import { drawPicture } from './drawPicture';

/** Width and height of a drawn picture, as its own first line tells them. */
export function sizeOf(address: string): { width: number; height: number } {
  const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(drawPicture(address)) ?? [];
  return { width: Number(width), height: Number(height) };
}
