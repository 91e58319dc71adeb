/*
 * Renders the filter sections as selectors, or as a length input for the length section, over a
 * working copy of the page's filter value. Sections do not own their ids: `fieldOf` maps each to a
 * list in that value, and the selected options are found by looking its ids up there. Confirming
 * passes the value on after `shownValue` has been applied to it, apart from the categories, which
 * go as they are.
 */
import { Selector } from 'dovra-design';
import { Fragment, useState } from 'react';
import type { SoftSku } from '../../decorate/types';
import { includesId } from '../components/Chips';
import { FilterHeading, FilterMenu } from '../components/menuPanels';
import type { FilterValue } from '../types';
import {
  type FilterOption,
  type FilterSection,
  fieldOf,
  idsOf,
  SectionId,
  shownValue,
} from './filterSections';
import { LengthRangeInput } from './LengthRangeInput';

interface SkuFilterPanelProps {
  data: FilterSection[];
  softItemDefault?: SoftSku | null;
  /** The page's choice, read when the panel opens. */
  applied: FilterValue;
  resetValue: FilterValue;
  onConfirm(value: FilterValue): void;
}

/**
 * The sections known by id keep their heading even without options; others are hidden when empty.
 */
const alwaysShown = Object.values(SectionId);

/** Keeps a working choice, which reaches the page only with "确定". */
export function SkuFilterPanel({
  data,
  softItemDefault,
  applied,
  resetValue,
  onConfirm,
}: SkuFilterPanelProps) {
  const [value, setValue] = useState(() => shownValue(data, applied));
  // Resets the working copy only, leaving the page's query alone until the user confirms.
  const clearValue = () => setValue(resetValue);
  // After a reset the type may be the item's own category, which no section needs to list.
  const getValue = () => ({ ...shownValue(data, value), categoryIdList: value.categoryIdList });

  // Replaces only the ids this section offers, because several sections may share one field. With
  // [1, 9] in the field, options 1 to 3 and option 3 chosen, 9 is kept and the result is [9, 3].
  function changeValue(section: FilterSection, chosen: FilterOption[]) {
    const field = fieldOf(section);
    const others = value[field].filter((id) => !includesId(idsOf(section.options), id));
    setValue({ ...value, [field]: [...others, ...idsOf(chosen)] });
  }

  function renderSection(section: FilterSection) {
    const { propertyId, propertyName, options } = section;
    // Tested before the options, since a length is typed in and not picked from a list.
    if (propertyId === SectionId.length) {
      return (
        <LengthRangeInput
          softItemDefault={softItemDefault}
          value={value.lengthRange}
          changeValue={(lengthRange) => setValue({ ...value, lengthRange })}
        />
      );
    }
    if (!options.length && !alwaysShown.includes(propertyId)) return null;
    return (
      <>
        <FilterHeading>{propertyName}</FilterHeading>
        <Selector
          data={options}
          keyName="name"
          value={options.filter(({ id }) => includesId(value[fieldOf(section)], id))}
          onChange={(chosen) => changeValue(section, chosen)}
        />
      </>
    );
  }

  return (
    <FilterMenu onConfirm={() => onConfirm(getValue())} onReset={clearValue}>
      {data.map((section) => (
        <Fragment key={section.propertyId}>{renderSection(section)}</Fragment>
      ))}
    </FilterMenu>
  );
}
