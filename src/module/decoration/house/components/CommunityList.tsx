/*
 * Lists communities by name and marks the one chosen before in orange with a check. It filters
 * nothing and stores nothing: the pages supply the data, and a press returns the whole record
 * through onPick.
 */
import { Icon } from 'dovra-design';
import { type ListPart, Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreListView } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import type { Community } from '../HouseInfo';

interface CommunityListProps {
  data?: Community[];
  /** The one chosen before. */
  building: Partial<Community>;
  onPick: (community: Community) => void;
  header?: ListPart;
  footer?: ListPart;
}

export const CommunityList = ({ data, building, onPick, header, footer }: CommunityListProps) => (
  <PreListView
    data={data}
    keyProps="zoneId"
    extraData={building}
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    renderRow={(community) => {
      // A community typed by hand has no zoneId, so after one no row is marked. This relies on the
      // rows having an id, which readCities ensures; otherwise two undefined ids would be equal.
      const isChosen = community.zoneId === building.zoneId;
      return (
        <Press onPress={() => onPick(community)} pressedStyle={styles.pressed} style={styles.row}>
          <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
            {community.zoneName}
          </Text>
          {isChosen ? <Icon name="check" size={PreDimens.p28} color={orange} /> : null}
        </Press>
      );
    }}
  />
);

/**
 * May stand below the component, which reads it only when it renders, but must stay above the
 * styles, which need it at once.
 */
const orange = PreColors.Orange.orange_2;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p100,
    marginHorizontal: PreDimens.p30,
    borderBottomWidth: PreDimens.p1,
    borderBottomColor: PreColors.Grey.grey_17,
  },
  pressed: { backgroundColor: PreColors.Grey.grey_16 },
  name: { flexShrink: 1, marginRight: PreDimens.p16, fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  chosen: { color: orange },
});
