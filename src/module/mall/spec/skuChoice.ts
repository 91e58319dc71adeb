import type { Id } from '@/services';
import { listOf } from '@/services';

export interface Property {
  propertySeq?: number;
  propertyValue?: string;
  /** 1 for a colour. */
  propertyType?: number;
}

interface Sku {
  /** The id of an artwork's SKU. */
  specificationId?: Id;
  /** The id of a customised product's SKU. */
  skuId?: Id;
  picUrl?: string;
  price?: number;
}

export interface Spec {
  propertyGroupList?: { propertyName?: string; propertyList?: Property[] }[];
  /** By the chosen properties, such as "1:40x50;2:黑;". */
  skuList?: Record<string, Sku>;
}

export interface SkuChoice {
  /** One entry for each of `groupsOf(spec)`. */
  chooseProperty: string[];
  /** With `noStock` it is the last one found, whose picture and price stay on show. */
  chooseProduct?: Sku;
  number: number;
  /** The user has chosen a combination that has no SKU. */
  noStock: boolean;
}

const MAX_NUMBER = 5;

export const propertyKey = ({ propertySeq, propertyValue }: Property) => `${propertySeq}:${propertyValue}`;

/** The groups that have something to choose from. */
export const groupsOf = ({ propertyGroupList }: Spec) =>
  listOf(propertyGroupList)
    .map(({ propertyName, propertyList }) => ({ propertyName, propertyList: listOf(propertyList) }))
    .filter(({ propertyList }) => propertyList.length);

const skuOf = ({ skuList }: Spec, chosen: string[]) => skuList?.[`${chosen.join(';')};`] ?? undefined;

export function defaultChoice(spec: Spec): SkuChoice {
  const chooseProperty = groupsOf(spec).map(({ propertyList }) => propertyKey(propertyList[0]));
  return { chooseProperty, chooseProduct: skuOf(spec, chooseProperty), number: 1, noStock: false };
}

/** What is chosen stays when the goods are loaded again, as long as they come in it. */
export function keepChoice(spec: Spec, choice?: SkuChoice): SkuChoice {
  const first = defaultChoice(spec);
  const offered = groupsOf(spec).map(({ propertyList }) => propertyList.map(propertyKey));
  const isOffered =
    choice?.chooseProperty.length === offered.length &&
    offered.every((keys, group) => keys.includes(choice.chooseProperty[group]));
  if (!isOffered) return first;
  const found = skuOf(spec, choice.chooseProperty);
  return { ...choice, chooseProduct: found ?? first.chooseProduct, noStock: !found };
}

export function choose(spec: Spec, choice: SkuChoice, group: number, property: Property): SkuChoice {
  const chooseProperty = choice.chooseProperty.map((key, index) =>
    index === group ? propertyKey(property) : key,
  );
  const found = skuOf(spec, chooseProperty);
  return { ...choice, chooseProperty, chooseProduct: found ?? choice.chooseProduct, noStock: !found };
}

export const step = (choice: SkuChoice, by: 1 | -1): SkuChoice => ({
  ...choice,
  number: Math.min(MAX_NUMBER, Math.max(1, choice.number + by)),
});

export const describeChoice = ({ chooseProperty }: SkuChoice) =>
  chooseProperty.map((key) => key.split(':')[1]).join('/');
