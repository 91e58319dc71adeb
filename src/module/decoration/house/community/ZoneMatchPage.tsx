/*
 * Shows the matches that HousePick found and lets the owner pick one. The list arrives ready in
 * the route params and is not filtered again here. A pick goes through choose with type 1, as on
 * the page before, and pops back to the house editor.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { Title } from '@/component/title/Title';
import { Page } from '@/services/tracking';
import { CommunityList } from '../components/CommunityList';
import type { Community } from '../HouseInfo';
import {
  type CommunityPageParams,
  type CommunityPageProps,
  connectCommunities,
  useCommunityPage,
} from './useCommunityPage';

/**
 * The inherited buildings must be passed too: choose takes the city for the editor from there.
 */
export interface ZoneMatchParams extends CommunityPageParams {
  /** The communities whose names match. */
  data?: Community[];
}

/** The communities that match the name which the owner typed. */
function ZoneMatchPage(props: CommunityPageProps<ZoneMatchParams>) {
  const { back, choose } = useCommunityPage(props);
  return (
    <View style={PreStyles.container}>
      <Title title="小区名称" onLeftClick={back} />
      <CommunityList
        data={props.navigation.state.params?.data}
        building={props.building}
        onPick={(community) => choose(1, community)}
        header={<Text style={styles.head}>根据输入为您匹配如下小区，请选择</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { padding: PreDimens.p30, fontSize: PreDimens.p26, color: PreColors.warmGrey },
});

export default Page({ name: '选择小区' })(connectCommunities(ZoneMatchPage));
