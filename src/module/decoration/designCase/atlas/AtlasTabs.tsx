/*
 * Shows a row of room tabs with their picture counts and turns a tap into a picture index. No
 * selection is kept here: the page derives `current` from the picture on show, so the highlight
 * moves only after the page has taken over the reported picture.
 */
import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useCenteredTab } from '@/component/tabs/useCenteredTab';
import { firstPictureOf, type SpaceMark } from './atlasRules';

interface AtlasTabsProps {
  marks: SpaceMark[];
  /**
   * A position in `marks`, not a picture index.
   */
  current: number;
  /** Gets the first picture of a tab that isn't the current one. */
  onPicture(index: number): void;
}

export function AtlasTabs({ marks, current, onPicture }: AtlasTabsProps) {
  const { barRef, onTabLayout } = useCenteredTab(current);
  return (
    <ScrollView ref={barRef} horizontal showsHorizontalScrollIndicator={false} style={styles.bar}>
      {marks.map(({ spaceUsageName, spaceMarkImageCount }, index) => {
        // The sum of the counts before this tab: with counts 1, 1 and 2 the third tab starts at
        // picture 2. The key needs it because a room name can come back later in the row, while
        // the first picture differs for each tab.
        const picture = firstPictureOf(marks, index);
        // A tap on the current tab does nothing, so it can't throw the viewer back to the room's
        // first picture.
        const isCurrent = index === current;
        return (
          <Press
            key={`${picture}/${spaceUsageName}`}
            role="tab"
            aria-selected={isCurrent}
            onLayout={onTabLayout(index)}
            onPress={() => isCurrent || onPicture(picture)}
            style={styles.tab}
          >
            <Text
              style={[styles.label, isCurrent && styles.current]}
            >{`${spaceUsageName}(${spaceMarkImageCount})`}</Text>
            {isCurrent && <View style={styles.underline} />}
          </Press>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: Dimens.p100 },
  tab: { height: Dimens.p100, paddingHorizontal: Dimens.p30, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: Dimens.p30, color: Colors.LightDark },
  current: { fontWeight: 'bold', color: Colors.White },
  underline: {
    position: 'absolute',
    bottom: Dimens.p10,
    width: Dimens.p92,
    height: Dimens.p6,
    backgroundColor: Colors.White,
  },
});
