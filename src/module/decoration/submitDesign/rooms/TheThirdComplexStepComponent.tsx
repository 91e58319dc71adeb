import '../models';
import type { ActionSheet } from 'dovra-design';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { usePageScope } from '@/component/page';
import type { Id } from '@/services';
import { store, useStore } from '../../store';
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
  /** Only a link passes it, because then no first step has loaded the house. */
  orderId?: Id;
}

async function loadRoomsOf(orderId: Id): Promise<void> {
  const { submitDesignDemandModel, theFirstStepModel, thirdComplexStepModel } = store.dispatch;
  submitDesignDemandModel.setState({ orderId });
  await theFirstStepModel.queryBuildingHouseInfoByOrderNum({ orderId });
  thirdComplexStepModel.prepareAnswers();
}

function TheThirdComplexStepComponent(props: ScreenProps<TheThirdComplexStepParams>) {
  const { navigation } = props;
  const { orderId } = AppUtils.getParams({ props });
  const { thirdComplexStepModel: model, theThirdEasyStepModel: cases } = store.dispatch;
  const { allHouseRoomList: rooms, HouseLayoutInfo } = useStore((root) => root.theFirstStepModel);
  const answerList = useStore((root) => root.thirdComplexStepModel.answerList);
  const isStaff = useIsStaff();
  const scope = usePageScope();
  const sheet = useRef<ActionSheet>(null);
  const [isShowSpace, setIsShowSpace] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);

  useEffect(() => {
    model.prepareAnswers();
    if (store.getState().thirdComplexStepModel.allQuestions.length) return;
    return whileLoading(async () => {
      await model.queryAllQuestionsLabels();
      await model.queryLiveLabels();
      await model.queryUsageLabels();
    });
  }, [model]);
  useEffect(() => void (orderId && loadRoomsOf(orderId)), [orderId]);
  useEffect(() => () => void cases.clearProductList(), [cases]);

  const openRoom = async (room: Room) => {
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
    store.dispatch.secondStepModel.getGlobalData();
    model.completeSetting();
    if (isStaff) {
      navigation.navigate('TheFourStepComponent');
      store.dispatch.submitDesignDemandModel.next();
    } else {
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
