/*
 * Shows staff the houses of one user and leads from a house to its record list. The creator's id
 * from the route decides first whether the houses are requested at all; without admission the page
 * shows a notice and no cards. Loaded houses become cards, and `offerOf` decides whether a card
 * has a button or a reason. Pressing the button passes the params of that offer back to the page,
 * which adds the order and the staff context and navigates.
 */
import { setting } from '@kelvra/platform';
import { Colors, Dimens, NavigationBar, PageContainer } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { listOf } from '@/services';
import type { StaffContext } from '../../api/Demand';
import { looks } from '../../components/demandLooks';
import { DesignDemandV2Action } from './DesignDemandV2Action';
import { isAdmitted, offerOf, type StaffHouse } from './staffHouses';

/**
 * Draws either the button or the notice, never both. When `offerOf` returns an empty object, the
 * note is drawn without text.
 */
function HouseCard({ house, onOpen }: { house: StaffHouse; onOpen(params: object): void }) {
  const { actionBtn, notice } = offerOf(house);
  return (
    <View style={styles.block}>
      <Text style={looks.heading}>
        {house.buildingName}
        {house.houseLayoutName}
      </Text>
      <View style={PreStyles.line} />
      <View style={looks.row}>
        <Picture
          fallback={null}
          source={{ uri: `${setting('staticHost')}/1/appImage/WechatIMG31.png` }}
          style={styles.picture}
        />
        <View style={[looks.fill, styles.texts]}>
          <Text style={looks.text}>
            设计需求<Text style={looks.heading}> {house.taskStatusName}</Text>
          </Text>
          {actionBtn ? (
            <Press onPress={() => onOpen(actionBtn.params)}>
              <Text style={[looks.text, styles.action]}>{actionBtn.name}</Text>
            </Press>
          ) : (
            <Text style={looks.note}>{notice}</Text>
          )}
        </View>
      </View>
    </View>
  );
}

/** Where staff pick the house whose demands they submit or look up. */
export default function DesignDemandToolPage(props: ScreenProps<StaffContext>) {
  const { navigation } = props;
  // The initialiser runs on the first render only, so the ids stay the same for as long as the
  // page is mounted.
  const [{ userId, createUserId, source }] = useState(() => paramsOf<StaffContext>(props));
  const mayUse = isAdmitted(createUserId);
  // Without admission the load still succeeds, with a count of 0 and no request, so the notice
  // appears through the same path as the list.
  const { status, data, retry } = useLoad(
    async () =>
      mayUse
        ? DesignDemandV2Action.queryDemandListByUserId({ userId })
        : { houseCount: 0, houseList: undefined },
    [],
    {
      failure: () => ({ status: 'business_error' }),
    },
  );
  // The cards depend on this count, not on the length of the list: with 0 or no count, no card is
  // drawn even if houses arrived.
  const houseCount = data?.houseCount ?? 0;
  const back = useBack({ navigation });

  // The order of the spread matters: `params` may add to or replace `orderId`, but the staff ids
  // and the source come last and win over equal keys.
  const open = ({ orderNum }: StaffHouse, params: object): void =>
    navigation.navigate('StyleSubmitRecordPage', {
      orderId: orderNum,
      ...params,
      userId,
      createUserId,
      source,
    });

  return (
    <View style={looks.page}>
      <NavigationBar title="选择房产" onLeftClick={back} />
      <PageContainer indicator={status} onIndicatorPress={retry}>
        <ScrollView style={styles.list}>
          <View style={styles.block}>
            <Text style={[looks.heading, styles.title]}>{mayUse ? '选择房产' : '提示'}</Text>
            <Text style={PreStyles.tvGray28}>
              {mayUse
                ? `该用户名下有${houseCount > 0 ? houseCount : ' 0 '}个房产订单，您想帮用户针对哪套房产提交或查询设计需求，请先选择一下吧`
                : '2.0设计任务已废弃，请从JIRA提交3.0设计需求！'}
            </Text>
          </View>
          {houseCount > 0 &&
            listOf(data?.houseList).map((house) => (
              <HouseCard key={house.orderNum} house={house} onOpen={(params) => open(house, params)} />
            ))}
        </ScrollView>
      </PageContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: PreColors.gray_five },
  block: { marginBottom: Dimens.p10, padding: Dimens.p30, gap: Dimens.p24, backgroundColor: Colors.White },
  title: { fontSize: Dimens.p44 },
  picture: { width: 70, height: 70, borderRadius: Dimens.p8 },
  texts: { marginLeft: Dimens.p24, gap: Dimens.p20 },
  action: { fontWeight: 'bold', color: Colors.Orange },
});
