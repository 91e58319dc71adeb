/*
 * Draws the strip with the style and room filters above a case list. It is controlled from
 * outside: the parent owns the choice, the open group and the animated value, and a press only
 * reports its group. One value from 0 to 1 drives both the strip's height and the text size.
 */
import { Colors, Dimens, Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreStyles } from 'pre_box';
import { Animated, StyleSheet } from 'react-native';
import { type FilterChoice, type FilterGroup, type FilterInfo, filterLabel } from './filters';

interface DnaFilterBarProps {
  info: FilterInfo;
  choice: FilterChoice;
  /** The group whose sheet is open. */
  modalKey?: FilterGroup;
  /** 0 shown, 1 collapsed. */
  filterHeight: Animated.Value;
  handleModalShow(group: FilterGroup): void;
}

export function DnaFilterBar({ info, choice, modalKey, filterHeight, handleModalShow }: DnaFilterBarProps) {
  // Maps the collapse value to a size: at 0.5 the height is half of p100, and at 1 it is 0.
  const between = (...outputRange: number[]) => filterHeight.interpolate({ inputRange: [0, 1], outputRange });
  return (
    <Animated.View style={[styles.bar, { height: between(Dimens.p100, 0) }]}>
      {(['style', 'room'] as const).map((group) => {
        // Tests for undefined, not for a falsy value, because position 0 is a real choice and
        // turns the group gold.
        const color = choice[group] === undefined ? Colors.Dark : Colors.Gold;
        const label = filterLabel(info, choice, group);
        return (
          <Press
            key={group}
            aria-label={label}
            onPress={() => handleModalShow(group)}
            style={[PreStyles.centerRow, styles.item]}
          >
            <Animated.Text style={{ color, fontSize: between(Dimens.p28, Dimens.p20) }}>
              {label}
            </Animated.Text>
            <Icon name={modalKey === group ? 'close' : 'open'} size={8} color={color} />
          </Press>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    overflow: 'hidden',
    backgroundColor: Colors.LightGrey,
  },
  item: { flex: 1, gap: Dimens.p12 },
});
