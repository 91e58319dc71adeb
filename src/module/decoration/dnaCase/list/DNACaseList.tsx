import { PlatformUtils, PreStyles, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { useRefreshed } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { ShareActionSheet } from '@/component/sheet/ShareActionSheet';
import { Title } from '@/component/title';
import { useMount } from '@/component/useMount';
import { ask, type Id, sameId } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { HomeBuildingService } from '../../house/HomeBuildingService';
import { HouseTypeInfoAction } from '../actions/HouseTypeInfoAction';
import { getUserSpecificProgram } from '../actions/schemeLoads';
import { CaseWizardState } from '../CaseWizardState';
import { BottomBar, Highlight } from '../components/BottomBar';
import { PageState } from '../components/PageState';
import { ActionLogic } from '../steps/ActionLogic';
import { type CaseListParams, CaseStepAction } from '../steps/CaseStepAction';
import { useStep } from '../steps/StepPage';
import { useFocus, useWizardPage } from '../steps/WizardPage';
import type { CaseEntry } from '../types';
import { DNACaseListView } from './DNACaseListView';
import { type CaseListState, openCase, shareAction, takeScheme } from './listActions';

function DNACaseList(props: ScreenProps<CaseListParams & { houseProjectId?: Id; accessToken?: string }>) {
  const [params, setParams] = useState(() => {
    const given = paramsOf(props);
    return { ...given, buildingId: given.buildingId ?? given.houseProjectId };
  });
  const page = useWizardPage<CaseListState>(props, {
    offered: params.byReplace ? params.caseModelInSelect : undefined,
  });
  const back = useStep(page, CaseWizardState.page_dna_case_list);
  const shareSheet = useRef<ShareActionSheet>(null);
  const opened = useRef<CaseEntry>(undefined);
  const { mDnaListModel, userSpecificProgramObj, isSelectLimit, isRightShow, offered, houseInfoObj } =
    page.state;

  const loadData = async ({ buildingId } = params) => {
    await getUserSpecificProgram(
      page,
      buildingId ?? undefined,
      params.customerHouseId ?? undefined,
      params.accessToken,
    );
    const { mDnaListModel = [], isSelectLimit } = page.state;
    page.run.update({ mDnaListModel, isCanSelect: !isSelectLimit });
  };
  const houseId = params.customerHouseId ?? '';
  useRefreshed(() => HouseTypeInfoAction.queryHouseInfoById(page, houseId), [], { renews: false });
  // Once a scheme is ordered, the house may choose no other.
  useMessage(TypeCode.EMIT_REFRESH_HOME, () => loadData());
  // The schemes, and what was chosen for one in the steps above, fit one house type only.
  useMessage('action_save_house_property', async () => {
    const house = await ask(HomeBuildingService.queryHouseInfoById, {
      customerHouseId: params.customerHouseId ?? '',
    }).catch(() => undefined);
    const isSame = !house || sameId(house.houseTypeId, page.state.houseInfoObj?.houseTypeId);
    if (isSame || !page.scope.isOpen) return;
    const moved = { ...params, buildingId: house.buildingId ?? undefined };
    setParams(moved);
    CaseStepAction.initParams(page.run, moved);
    opened.current = undefined;
    page.setState({ houseInfoObj: house, offered: undefined });
    props.navigation.navigate('DNACaseList');
    await loadData(moved);
  });
  useMount(() => CaseStepAction.initParams(page.run, params));
  // A visitor sees the schemes too, but may choose one only after the log-in.
  useRefreshed(() => loadData());
  // The detail page has no button to take its scheme, so the list offers it on return.
  useFocus(page, () => opened.current && page.setState({ offered: opened.current }));

  const isWeb = PlatformUtils.isWeb();
  const canSelect = ActionLogic.isCanSelectCase({ isHideSelectCase: params.isHideSelectCase, isSelectLimit });
  return (
    <View style={PreStyles.container}>
      <Title
        title="选择方案"
        isLeftShow={!isWeb}
        onLeftClick={back}
        isRightShow={isRightShow && !isWeb}
        rightShowType="text"
        rightText="分享"
        onRightClick={() => shareSheet.current?.open()}
      />
      {mDnaListModel ? (
        <DNACaseListView
          dataSource={mDnaListModel}
          userSpecificProgramObj={userSpecificProgramObj}
          houseInfoObj={houseInfoObj}
          orderId={params.orderId ?? undefined}
          navigation={props.navigation}
          onCaseClick={(entry) => {
            opened.current = entry;
            openCase(page, entry);
          }}
          onFooterClickCallBack={() => CaseStepAction.onFooterClickCallBack(page, params)}
        />
      ) : (
        <PageState page={page} onRetry={() => loadData()} />
      )}
      {!isWeb && mDnaListModel && offered && canSelect ? (
        <BottomBar text="选这个" onPress={() => takeScheme(page, offered.programListModel)}>
          <Highlight>{offered.programListModel?.name}</Highlight>
        </BottomBar>
      ) : null}
      <ShareActionSheet
        ref={shareSheet}
        actionButton={({ id }) => {
          shareSheet.current?.close();
          shareAction(id, params, houseInfoObj);
        }}
      />
      <BusyOverlay isBusy={page.state.showPreLoading} />
    </View>
  );
}

export default DNACaseList;
