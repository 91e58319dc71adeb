/*
 * Draws one underlined tab for each room and keeps the marked one in sight. The parent owns the
 * mark, given as a room's id, while presses report a position. When the marked position or the
 * number of rooms changes, an effect scrolls the strip to one of its ends or leaves it.
 */
import { PreColors, PreDimens } from 'pre_box';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { type Id, sameId } from '@/services';
import { UnderlinedTab } from '../components/UnderlinedTab';
import { type CaseRoom, stripEnd } from './caseRooms';

interface CaseSpaceTabsProps {
  rooms: CaseRoom[];
  /** The marked room's `spaceDesignId`. */
  tabIndex?: Id;
  onTab(position: number): void;
}

export function CaseSpaceTabs({ rooms, tabIndex, onTab }: CaseSpaceTabsProps) {
  const strip = useRef<ScrollView>(null);
  // Is -1 when no room has the id: no tab is underlined, and a strip of six rooms scrolls to its
  // start.
  const marked = rooms.findIndex(({ spaceDesignId }) => sameId(spaceDesignId, tabIndex));
  useEffect(() => {
    const end = stripEnd(marked, rooms.length);
    if (end === 'end') strip.current?.scrollToEnd({ animated: true });
    if (end === 'start') strip.current?.scrollTo({ x: 0, animated: true });
  }, [marked, rooms.length]);
  return (
    <View style={styles.strip}>
      <ScrollView ref={strip} role="tablist" horizontal showsHorizontalScrollIndicator={false}>
        {withKeys(rooms).map(({ item, index, key }) => (
          <UnderlinedTab
            key={key}
            label={item.roomName}
            isSelected={index === marked}
            onPress={() => onTab(index)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { minHeight: PreDimens.p90, borderBottomWidth: PreDimens.PIXEL, borderBottomColor: PreColors.line },
});
