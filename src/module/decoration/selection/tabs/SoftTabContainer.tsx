/*
 * Shows the soft items and add-ons of one space, with a bar above for switching spaces. The
 * container picks the space from the editor's state, the list below it draws the rows, and add-on
 * rows read their own selection from the store. Spaces that count as the whole house are left out
 * here.
 */
import { Gradually } from 'dovra-design/core';
import { memo } from 'react';
import { ScrollView } from 'react-native';
import { type Id, sameId } from '@/services';
import { DecorateAction } from '../../decorate/DecorateAction';
import { isWholeHouse, softItemsOf } from '../../decorate/draft/spaces';
import type { SoftAddOn, Space } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { EmptyNote } from '../EmptyNote';
import { useEditor } from '../editorStore';
import { ItemRows } from '../rows/ItemRows';
import type { RowPage } from '../rows/RowModel';
import { SelectionRow } from '../rows/SelectionRow';
import { softAddOnRow } from '../rows/softRows';
import { SpaceTabBar } from './SpaceTabBar';
import { VisualSelectionEntryCard } from './VisualSelectionEntryCard';

interface SoftTabProps {
  page: RowPage;
  bedFitSpaceIdArr: Id[];
  onSpaceVisualClick(space: Space): void;
}

function AddOnRow({ space, entry }: { space: Space; entry: SoftAddOn }) {
  // Subscribed per row, so the list itself need not follow the add-on choices.
  const isSelected = useEditor((state) => DecorateAction.isSoftAddSelectionSelected(state, space, entry));
  const readingMode = useEditor((state) => state.readingMode);
  return <SelectionRow row={softAddOnRow(entry, isSelected)} readingMode={readingMode} />;
}

function SoftSelectionList({
  page,
  space,
  bedFitSpaceIdArr,
  onSpaceVisualClick,
}: SoftTabProps & { space: Space }) {
  const items = softItemsOf(space);
  const addOns = space.softAddOnList ?? [];
  // The note appears only if both lists are empty; add-ons alone are still worth showing.
  if (!items.length && !addOns.length)
    return <EmptyNote picture={DecorateImages.soft_empty}>这个空间下未搭配软装商品哦~</EmptyNote>;
  // An id in this list means that the bed does not fit, whatever the prop's name suggests.
  const spaceBedNotFit = bedFitSpaceIdArr.some((id) => sameId(id, space.spaceDesignId));
  return (
    <ScrollView>
      <VisualSelectionEntryCard space={space} onSpaceVisualClick={() => onSpaceVisualClick(space)} />
      <Gradually first={5}>
        {items.map((item) => (
          <ItemRows
            key={item.superKey}
            side="soft"
            page={page}
            space={space}
            item={item}
            spaceBedNotFit={spaceBedNotFit}
          />
        ))}
      </Gradually>
      {addOns.map((entry) => (
        <AddOnRow key={entry.superKey} space={space} entry={entry} />
      ))}
    </ScrollView>
  );
}

export const SoftTabContainer = memo(function SoftTabContainer(props: SoftTabProps) {
  const spaces = useEditor(({ data }) => data?.spaceDesignList);
  const index = useEditor((state) => state.softSelectionSpaceIndex);
  if (!spaces?.length) return null;
  // The index counts within this filtered list, so the bar must get the same list or it would mark
  // another space.
  const spaceDesignList = spaces.filter((space) => !isWholeHouse(space));
  // Undefined if only whole-house spaces exist or the index is past the end; the bar then stands
  // alone. The key remounts the list when the index changes.
  const space = spaceDesignList[index];
  return (
    <>
      <SpaceTabBar
        dataSource={{ spaceDesignList }}
        tabIndexSelected={index}
        tabChangeCallback={props.page.editor.model.setSoftSelectionSpaceSelected}
      />
      {space && <SoftSelectionList key={index} {...props} space={space} />}
    </>
  );
});
