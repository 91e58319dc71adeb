import { paramsOf } from '@/component/page/paramsOf';
import '../models';
import { type ActionSheet, PageContainer } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useRefreshed } from '@/component/load';
import { usePageScope } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import type { Id } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { useStore, useVisitStore } from '../../store';
import { ConfirmDemandDialog } from '../components/ConfirmDemandDialog';
import { DemandStepHeader } from '../components/DemandStepHeader';
import { DemandStepPage } from '../components/DemandStepPage';
import { looks, STEP_HEADER_HEIGHT } from '../components/demandLooks';
import { useIsStaff } from '../components/useIsStaff';
import { whileLoading } from '../components/whileLoading';
import { StepPageView, trackDemand } from '../demandTracking';
import { HouseLayoutView } from '../floorPlan/HouseLayoutView';
import { hasCase } from '../models/answers';
import { findRoom, type Room } from '../models/rooms';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { commitDesignDemandV3 } from '../submitDemand';
import { RoomCard } from './RoomCard';
import { RoomConfigSheet } from './RoomConfigSheet';

export interface TheThirdComplexStepParams {
  /** Of a link. The launch props keep that of the wizard's first page too. */
  orderId?: Id;
}

/** Loads the house for a step that a link has opened. In a running wizard the first step has done so. */
function useHouseOfLink(orderId?: Id) {
  const { dispatch, getState } = useVisitStore();
  const indicator = useStore((root) => root.submitDesignDemandModel.pageIndicator);
  const [isNeeded] = useState(
    () => Boolean(orderId) && !getState().theFirstStepModel.allHouseRoomList.length,
  );
  const load = useCallback(async () => {
    if (!isNeeded) return;
    dispatch.submitDesignDemandModel.setState({ orderId, pageIndicator: { status: 'loading' } });
    await dispatch.theFirstStepModel.queryBuildingHouseInfoByOrderNum({ orderId });
    dispatch.thirdComplexStepModel.prepareAnswers();
  }, [dispatch, isNeeded, orderId]);
  useEffect(() => void load(), [load]);
  useMessage('action_save_house_property', () => {
    if (isNeeded) void dispatch.theFirstStepModel.renewHouse({ orderId });
  });
  return { indicator: isNeeded ? indicator : null, onIndicatorPress: load };
}

function TheThirdComplexStepComponent(props: ScreenProps<TheThirdComplexStepParams>) {
  const { navigation } = props;
  const { orderId } = paramsOf(props);
  const { dispatch, getState } = useVisitStore();
  const { thirdComplexStepModel: model, theThirdEasyStepModel: cases } = dispatch;
  const house = useHouseOfLink(orderId);
  const hasBackgrounds = () => getState().theFirstStepModel.roomBackgroundImageList.length > 0;
  useRefreshed(async () => hasBackgrounds() || dispatch.theFirstStepModel.queryRoomBackgrounds(), [], {
    renews: false,
  });
  const { allHouseRoomList: rooms, HouseLayoutInfo } = useStore((root) => root.theFirstStepModel);
  const answerList = useStore((root) => root.thirdComplexStepModel.answerList);
  const isStaff = useIsStaff();
  const scope = usePageScope();
  const sheet = useRef<ActionSheet>(null);
  const [isShowSpace, setIsShowSpace] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);

  const [labels] = useState(() => pagePart(model.loadMissingLabels));
  const labelsToCome = useRef<Promise<unknown>>(undefined);
  useEffect(() => scope.keepWhole(labels), [scope, labels]);
  useEffect(() => {
    model.prepareAnswers();
    const { allQuestions, allLiveLabel, allUseLabel } = getState().thirdComplexStepModel;
    if ([allQuestions, allLiveLabel, allUseLabel].some(({ length }) => !length))
      return whileLoading(() => {
        labelsToCome.current = labels.load();
        return labelsToCome.current;
      });
  }, [getState, model, labels]);
  useEffect(() => () => void cases.clearProductList(), [cases]);

  const openRoom = async (room: Room) => {
    // A room opens with its questions.
    await labelsToCome.current;
    // By now another step may list its own cases.
    if (!scope.isOpen) return;
    await model.publicGetProductBoard({ room });
    sheet.current?.open();
  };
  const openFromCard = (room: Room) => {
    setIsShowSpace(false);
    openRoom(room);
  };
  const openFromPlan = (roomId: string) => {
    const room = findRoom(rooms, roomId);
    if (!room) return;
    trackDemand.roomOnPlan({ room_type: room.usageId || -1 });
    openRoom(room);
  };
  const togglePlan = (isShown: boolean) => {
    setIsShowSpace(isShown);
    trackDemand.lookAtPlan({ show_mode: isShown ? '展开' : '收起' });
  };
  const complete = () => {
    dispatch.secondStepModel.getGlobalData();
    model.completeSetting();
    if (isStaff) navigation.navigate('TheFourStepComponent');
    else {
      trackDemand.complete();
      setIsConfirming(true);
    }
  };

  return (
    <DemandStepPage
      navigation={navigation}
      bar={{ stepIndex: 2, disabled: !answerList.some(hasCase), onPress: complete }}
    >
      <DemandStepHeader stepIndex={2} houseIconClicked={isShowSpace} houseIconClick={togglePlan} />
      <PageContainer {...house}>
        <ScrollView onScroll={() => setIsShowSpace(false)}>
          {rooms.map((room) => (
            <RoomCard
              key={room.roomId}
              room={room}
              answer={findRoom(answerList, room.roomId)}
              onPress={() => openFromCard(room)}
            />
          ))}
        </ScrollView>
      </PageContainer>
      {isShowSpace && (
        <View style={styles.plan}>
          <View style={[looks.row, looks.centered, styles.hint]}>
            <Image source={SubmitDesignImages.hand} style={styles.hand} />
            <Text style={looks.note}>点击房间进行配置</Text>
          </View>
          <HouseLayoutView layout={HouseLayoutInfo} rooms={rooms} theme={3} click={openFromPlan} />
        </View>
      )}
      <RoomConfigSheet navigation={navigation} modalRef={sheet} />
      <ConfirmDemandDialog
        kind="rooms"
        visible={isConfirming}
        onClose={() => setIsConfirming(false)}
        onConfirm={() => commitDesignDemandV3({ navigation, scope })}
      />
    </DemandStepPage>
  );
}

const styles = StyleSheet.create({
  plan: {
    position: 'absolute',
    top: STEP_HEADER_HEIGHT,
    width: '100%',
    height: PreDimens.p620,
    backgroundColor: PreColors.white,
  },
  hint: { gap: PreDimens.p8, height: PreDimens.p60 },
  hand: { width: PreDimens.p36, height: PreDimens.p36 },
});

export default StepPageView('第三步')(TheThirdComplexStepComponent);
