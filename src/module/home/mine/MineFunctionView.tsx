import { Colors, Dimens } from 'dovra-design';
import { StyleSheet, Text, View } from 'react-native';
import { MenuEntries } from '@/component/menu/MenuEntries';
import type { CornerMark, MaintainInfo, MarkData, MenuNode } from '@/services/session/PersonalCenter';

interface MineFunctionViewProps {
  functions?: MenuNode;
  brands?: MenuNode;
  markData: MarkData;
  maintainInfo: MaintainInfo | null;
  onEntry(node: MenuNode): void;
}

/** The entry for repairs says so as long as one of the user's homes is under warranty. */
function warrantyMarks(group: MenuNode, maintainInfo: MaintainInfo | null): CornerMark[] {
  const hasWarranty = maintainInfo?.maintainList?.some(({ afterExpiryDate }) => afterExpiryDate === false);
  const repairs = hasWarranty && group.clientNodes?.find(({ key }) => key === 'QUICK_REPAIRS');
  return repairs ? [{ id: repairs.id, cornerMark: '质保中' }] : [];
}

/** What the user can do beside the header's entries, group by group. */
export function MineFunctionView(props: MineFunctionViewProps) {
  const { functions, brands, markData, maintainInfo, onEntry } = props;
  const groups = [brands, ...(functions?.clientNodes ?? [])];
  return groups.map((group) =>
    group?.clientNodes?.length ? (
      <View key={group.id} style={styles.group}>
        {group.copyWriter ? <Text style={styles.title}>{group.copyWriter}</Text> : null}
        <MenuEntries
          group={group}
          marks={[...warrantyMarks(group, maintainInfo), ...(markData.resourceList ?? [])]}
          onEntry={onEntry}
        />
      </View>
    ) : null,
  );
}

const styles = StyleSheet.create({
  group: {
    marginTop: Dimens.p24,
    marginHorizontal: Dimens.p24,
    paddingVertical: Dimens.p20,
    borderRadius: Dimens.p24,
    backgroundColor: 'white',
  },
  title: {
    marginHorizontal: Dimens.p30,
    marginVertical: Dimens.p10,
    fontSize: Dimens.p32,
    fontWeight: 'bold',
    color: Colors.Dark,
  },
});
