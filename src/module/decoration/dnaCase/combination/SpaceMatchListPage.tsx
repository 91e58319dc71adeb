import { Toast } from 'dovra-design';
import { DURATION, PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { withKeys } from '@/component/list/withKeys';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { ItemCaseComponent } from '@/component/row/ItemCaseComponent';
import { Title } from '@/component/title';
import { useMount } from '@/component/useMount';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { Page } from '@/services/tracking';
import { BottomBar, Highlight } from '../components/BottomBar';
import type { OfferedSpace, SpaceDesign } from '../types';
import { findDesign } from './combination';

export interface SpaceMatchListParams extends Omit<OfferedSpace, 'bindGroup'> {
  isLivingRoomSelected?: boolean;
  livingRoomSeriesId?: Id;
  livingRoomProgramId?: Id;
  onCaseSelected?(seriesId: Id | undefined, name: string, spaceId: Id | undefined, design: SpaceDesign): void;
}

/** The recommended row has no indexes. */
interface Choice {
  sSingleSelectId?: number;
  sHeaderId?: number;
  design?: SpaceDesign;
}

function SpaceMatchListPage(props: ScreenProps<SpaceMatchListParams>) {
  const { navigation } = props;
  const params = paramsOf<SpaceMatchListParams>(props);
  const { spaceId, spaceName, spaceProgramList } = params;
  const [{ design: chosen, ...indexes }, setChoice] = useState<Choice>({ sSingleSelectId: -1 });
  const scope = usePageScope();
  useMount(() => FunNativeUtils.sendTracker('/选择空间'));

  const recommended =
    params.isLivingRoomSelected &&
    !sameId(spaceId, Code.LIVINGROOM) &&
    findDesign(spaceProgramList, params.livingRoomSeriesId, params.livingRoomProgramId);

  const confirm = () => {
    const name = chosen?.name;
    if (!name || sameId(chosen.programId, -1)) return void Toast.info('暂未选择套餐', DURATION.LENGTH_SHORT);
    scope.leave(() => {
      callParam(params.onCaseSelected, chosen.spaceSeriesId, name, spaceId, chosen);
      leavePage(navigation);
    });
  };

  const renderRow = (design: SpaceDesign, rowId?: number, headerId?: number) => (
    <ItemCaseComponent
      key={rowId}
      {...indexes}
      type={Code.item_space}
      rowData={design}
      rowId={rowId}
      headerId={headerId}
      onSelected={() => setChoice({ sSingleSelectId: rowId, sHeaderId: headerId, design })}
      onItemClick={({ programId, roomId }) =>
        navigation.navigate('OptSpaceCaseDetailPage', { programId, roomId })
      }
    />
  );

  return (
    <View style={PreStyles.container}>
      <Title title={`选择${spaceName ?? ''}`} navigation={navigation} />
      <ScrollView>
        {recommended ? (
          <>
            <Text style={[styles.header, styles.recommended]}>推荐空间</Text>
            {renderRow(recommended)}
          </>
        ) : null}
        {withKeys(spaceProgramList).map(({ item: series, index, key }) => (
          <View key={key}>
            <Text style={styles.header}>
              {series.seriesName}({series.spaceProgramList?.length ?? 0}套可选)
            </Text>
            {series.spaceProgramList?.map((design, rowId) => renderRow(design, rowId, index))}
          </View>
        ))}
      </ScrollView>
      <BottomBar text="选择方案" onPress={confirm}>
        {chosen ? (
          <Text>
            已选<Highlight>{chosen.name}</Highlight>
          </Text>
        ) : null}
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    ...PreStyles.tvBlack28,
    paddingHorizontal: PreDimens.p30,
    lineHeight: PreDimens.p76,
    fontWeight: 'bold',
    backgroundColor: PreColors.bgGray1,
  },
  recommended: { color: PreColors.tvRed },
});

export default Page({ name: '空间方案列表' })(SpaceMatchListPage);
