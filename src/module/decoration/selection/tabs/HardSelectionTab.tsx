/*
 * Shows the hard items of one space at a time, below a bar for switching between spaces. The
 * selected index lives in the editor's state: the bar sets it through the model, and the change
 * comes back through `useEditor`.
 */
import { Gradually } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { hardItemsOf, isWholeHouse } from '../../decorate/draft/spaces';
import { DecorateImages } from '../../res/DecorateImages';
import { EmptyNote } from '../EmptyNote';
import { useEditor } from '../editorStore';
import { ItemRows } from '../rows/ItemRows';
import type { RowPage } from '../rows/RowModel';
import { SpaceTabBar } from './SpaceTabBar';
import { VisualSelectionEntryCard } from './VisualSelectionEntryCard';

export const HardSelectionTab = memo(function HardSelectionTab({ page }: { page: RowPage }) {
  const spaceDesignList = useEditor(({ data }) => data?.spaceDesignList);
  const index = useEditor((state) => state.hardSelectionSpaceIndex);
  // Covers the time before the draft has data as well as a draft without spaces.
  if (!spaceDesignList?.length) return null;
  // The index must lie within the list, as the space is used without a check.
  const space = spaceDesignList[index];
  const items = hardItemsOf(space);

  // Keying the scroll view by index remounts it, so another space starts at the top.
  return (
    <>
      <SpaceTabBar
        dataSource={{ spaceDesignList }}
        tabIndexSelected={index}
        tabChangeCallback={page.editor.model.setHardSelectionSpaceSelected}
      />
      {items.length ? (
        <ScrollView key={index}>
          {isWholeHouse(space) ? (
            <View style={{ height: PreDimens.p20 }} />
          ) : (
            <VisualSelectionEntryCard space={space} />
          )}
          <Gradually first={5}>
            {items.map((item) => (
              <ItemRows key={item.superKey} side="hard" page={page} space={space} item={item} />
            ))}
          </Gradually>
        </ScrollView>
      ) : (
        <EmptyNote picture={DecorateImages.soft_empty}>这个空间下未搭配硬装商品哦~</EmptyNote>
      )}
    </>
  );
});
