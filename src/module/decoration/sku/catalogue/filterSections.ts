import type { Id } from '@/services';
import { includesId } from '../components/Chips';
import type { FilterConditions, FilterValue, LengthRange } from '../types';

export const SectionId = { type: -1, brand: -2, length: -3, size: 51 };

export interface FilterOption {
  id: Id;
  name?: string;
}

export interface FilterSection {
  propertyId: number;
  propertyName?: string;
  options: FilterOption[];
}

export const emptyRange: LengthRange = { minValue: '', maxValue: '' };

export function sectionOf(conditions: FilterConditions, propertyId: number): FilterSection {
  const section = (propertyName: string | undefined, options: FilterOption[] = []) => ({
    propertyId,
    propertyName,
    options,
  });
  if (propertyId === SectionId.length) return section('区间');
  if (propertyId === SectionId.type)
    return section(
      '类型',
      conditions.categoryList?.map(({ categoryId: id = '', categoryName: name }) => ({ id, name })),
    );
  if (propertyId === SectionId.brand)
    return section(
      '品牌',
      conditions.brandList?.map(({ brandId: id = '', brandName: name }) => ({ id, name })),
    );
  const property = conditions.propertyList?.findLast((each) => each.propertyId === propertyId);
  return section(
    property?.propertyName ?? '',
    property?.propertyValueList?.map(({ propertyValueId: id = '', propertyValue: name }) => ({ id, name })),
  );
}

export const idsOf = (options: readonly FilterOption[] = []) => options.map(({ id }) => id);

/** The list of a filter value that holds the ids of a section. */
export function fieldOf({ propertyId }: FilterSection) {
  if (propertyId === SectionId.type) return 'categoryIdList';
  return propertyId === SectionId.brand ? 'brandIdList' : 'propertyValueIdList';
}

/** The part of a choice that these sections can show, section after section. */
export function shownValue(sections: FilterSection[], value: FilterValue): FilterValue {
  const shown = (field: ReturnType<typeof fieldOf>) =>
    sections
      .filter((section) => fieldOf(section) === field)
      .flatMap(({ options }) => value[field].filter((id) => includesId(idsOf(options), id)));
  const hasRange = sections.some(({ propertyId }) => propertyId === SectionId.length);
  return {
    brandIdList: shown('brandIdList'),
    categoryIdList: shown('categoryIdList'),
    propertyValueIdList: shown('propertyValueIdList'),
    lengthRange: hasRange ? value.lengthRange : emptyRange,
  };
}
