import { sameId } from '@/services';
import type { CustomNode } from '../../sku/types';

const isQuestion = (node?: CustomNode) => node?.nodeType === 2;
const childrenOf = (node?: CustomNode) => node?.attrs ?? [];
const chosenOf = (question?: CustomNode) =>
  childrenOf(question).filter(({ id }) => sameId(id, question?.optionId));

export const customizable = (group: CustomNode) =>
  childrenOf(group).filter(({ appCustomizable }) => appCustomizable);

export const pictureOf = (attribute: CustomNode) => chosenOf(childrenOf(attribute)[0])[0]?.imageUrl;

interface Entry {
  name: string;
  /** Lies under a second heading. */
  isDeep: boolean;
}

function entriesOf(nodes: CustomNode[], isUnderTitle: boolean, isDeep: boolean): Entry[] {
  let hasMetTitle = isUnderTitle;
  return nodes
    .filter(isQuestion)
    .flatMap(chosenOf)
    .flatMap((option) => {
      const [first] = childrenOf(option);
      const below = first?.titleNode
        ? entriesOf(childrenOf(first), true, hasMetTitle)
        : entriesOf(childrenOf(option), hasMetTitle, isDeep);
      hasMetTitle ||= Boolean(first?.titleNode);
      return [{ name: option.name ?? '', isDeep }, ...below];
    });
}

export const summaryOf = (attribute: CustomNode) =>
  entriesOf(childrenOf(attribute), false, false)
    .map(({ name, isDeep }, index, { length }) => {
      if (index === length - 1) return isDeep ? `${name}等多项` : name;
      return `${name}${isDeep ? ' ' : '/'}`;
    })
    .join('');

interface OptionSection {
  title?: string;
  options: CustomNode[];
  selectedId?: CustomNode['id'];
}

/** The questions to show: each is followed by those of its chosen option, or of its first while none is chosen. */
export function sectionsOf(nodes: CustomNode[], prefix = '', question?: CustomNode): OptionSection[] {
  const [first] = nodes;
  if (!first) return [];
  if (isQuestion(first))
    return nodes.flatMap((node) =>
      sectionsOf(childrenOf(node), '', { ...node, name: prefix + (node.name ?? '') }),
    );
  if (first.titleNode) return nodes.flatMap((node) => sectionsOf(childrenOf(node), node.name));
  const section = { title: question?.name, options: nodes, selectedId: question?.optionId };
  return [section, ...sectionsOf(childrenOf(chosenOf(question)[0] ?? first))];
}

export const withOption = (nodes: CustomNode[], option: CustomNode): CustomNode[] =>
  nodes.map((node) => {
    if (sameId(node.id, option.parentId)) return { ...node, optionId: option.id };
    return node.attrs ? { ...node, attrs: withOption(node.attrs, option) } : node;
  });

export const withAttribute = (groups: CustomNode[], group: CustomNode, attribute: CustomNode): CustomNode[] =>
  groups.map((each) =>
    sameId(each.id, group.id)
      ? { ...each, attrs: childrenOf(each).map((old) => (sameId(old.id, attribute.id) ? attribute : old)) }
      : each,
  );
