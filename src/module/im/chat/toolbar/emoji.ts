interface Emoji {
  /** Code points in hexadecimal, joined by "-". */
  unified: string;
  sort_order: number;
}

const table = `
  1F600 1F603 1F604 1F601 1F606 1F605 1F602 1F642 1F609 1F60A 1F607 1F60D 1F618 1F61A 1F60B 1F61C
  1F917 1F914 1F610 1F60F 1F612 1F644 1F60C 1F614 1F62A 1F634 1F637 1F635 1F60E 1F615 1F61F 1F62E
  1F632 1F633 1F628 1F630 1F622 1F62D 1F631 1F616 1F613 1F629 1F624 1F621 1F44D 1F44E 1F44C 270C-FE0F
  1F44F 1F64F 1F4AA 1F91D 1F44B 1F647 1F646-200D-2640-FE0F 1F477 2764-FE0F 1F494 1F495 2728 1F389 1F381 1F339 1F33B
  1F3E0 1F3E1 1F6CB-FE0F 1F6CF-FE0F 1F6C1 1F6AA 1F4A1 1F5BC-FE0F 1F528 1F527 1F3A8 1F4D0 1F511 1F4E6 1F69A 1F4B0
  2600-FE0F 1F319 2B50 1F308 2615 1F375 1F382 1F349 1F431 1F436 1F340 1F525 2705 2753 2757 1F4AF`;

export const emojiTable: Emoji[] = table
  .trim()
  .split(/\s+/)
  .map((unified, sort_order) => ({ unified, sort_order }));

export const charFromEmojiObject = ({ unified }: Pick<Emoji, 'unified'>): string =>
  String.fromCodePoint(...unified.split('-').map((piece) => Number.parseInt(piece, 16)));
