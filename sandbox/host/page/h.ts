/**
 * Creates an element from DOM property names such as `className` and appends its children; `style`
 * is CSS text and therefore set through `cssText`.
 */
type Props<Tag extends keyof HTMLElementTagNameMap> = Partial<Omit<HTMLElementTagNameMap[Tag], 'style'>> & {
  style?: string;
};

export function h<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  { style, ...props }: Props<Tag> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  Object.assign(element, props);
  if (style) element.style.cssText = style;
  element.append(...children);
  return element;
}
