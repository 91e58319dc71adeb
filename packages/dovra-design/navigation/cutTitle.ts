/** A title longer than `most` characters shows its first ones and three dots. */
export function cutTitle(title: string | null | undefined, most = 12): string {
  const text = title == null ? '' : String(title);
  return text.length > most ? `${text.slice(0, most)}...` : text;
}
