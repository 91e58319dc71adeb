import { PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { isDefaultPiece, softChoices, softGroups } from '../furniture/softGroups';
import type { FurnitureGroup, VisualSpace } from '../types';
import type { VisualState } from './VisualSelectCaseAction';

interface RoomMenuProps extends Pick<VisualState, 'visualSoftData' | 'space' | 'category'> {
  onSpace(space: VisualSpace): void;
  onCategory(category: FurnitureGroup, space: VisualSpace): void;
}

interface EntryProps {
  name?: string;
  isCurrent: boolean;
  isChanged: boolean;
  style: TextStyle;
  onPress(): void;
}

const Entry = ({ name, isCurrent, isChanged, style, onPress }: EntryProps) => (
  <PreTouchLayout
    aria-pressed={isCurrent}
    onPress={onPress}
    underlayColor={PreColors.transparent}
    style={styles.entry}
  >
    <Text style={[styles.name, style, isChanged && styles.changed, isCurrent && styles.current]}>{name}</Text>
  </PreTouchLayout>
);

/** The last category with a choice decides whether its room counts as changed. */
function isChanged(entry: VisualSpace | FurnitureGroup): boolean {
  const last = softChoices([entry]).at(-1);
  return last !== undefined && !isDefaultPiece(last.option);
}

export const RoomMenu = ({ visualSoftData, space, category, onSpace, onCategory }: RoomMenuProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={PreStyles.rowCenter}>
    {withKeys(visualSoftData).map(({ item: room, key }) => (
      <Fragment key={key}>
        <Entry
          name={room.spaceUsageName}
          isCurrent={room === space}
          isChanged={isChanged(room)}
          style={room === space ? styles.currentRoom : styles.room}
          onPress={() => onSpace(room)}
        />
        {room === space ? (
          <View style={styles.categories}>
            {withKeys(softGroups([room])).map(({ item: group, key }) => (
              <Entry
                key={key}
                name={group.category}
                isCurrent={group === category}
                isChanged={isChanged(group)}
                style={styles.category}
                onPress={() => onCategory(group, room)}
              />
            ))}
          </View>
        ) : null}
      </Fragment>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  entry: { paddingHorizontal: PreDimens.p20, paddingVertical: PreDimens.p14 },
  name: { color: PreColors.Grey.grey_18 },
  room: { fontSize: PreDimens.p30 },
  currentRoom: { fontSize: PreDimens.p40 },
  category: { fontSize: PreDimens.p26 },
  changed: { color: PreColors.Orange.orange_2 },
  current: { fontWeight: 'bold', color: PreColors.white },
  categories: {
    ...PreStyles.rowCenter,
    paddingHorizontal: PreDimens.p8,
    borderRadius: PreDimens.p36,
    backgroundColor: PreColors.modal_transparent_3,
  },
});
