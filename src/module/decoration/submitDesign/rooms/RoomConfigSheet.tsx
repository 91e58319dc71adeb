import '../models';
import { ActionSheet } from 'dovra-design';
import { List, Press } from 'dovra-design/core';
import { type Navigation, PreDimens } from 'pre_box';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { usePageScope } from '@/component/page';
import { useRecovery } from '@/component/page/useRecovery';
import { useStore, useVisitStore } from '../../store';
import { BackToTop } from '../components/BackToTop';
import { ButtonBar } from '../components/DemandBottomBar';
import { amber, looks } from '../components/demandLooks';
import { useListScroll } from '../components/listScroll';
import { NoCases } from '../components/NoCases';
import { PillButton } from '../components/PillButton';
import { SheetHeading } from '../components/SheetHeading';
import { trackDemand } from '../demandTracking';
import { findRoom, type Room } from '../models/rooms';
import { questionOfRoom } from '../models/thirdComplexStepModel';
import { SubmitDesignImages } from '../SubmitDesignImages';
import { RoomCaseCard } from './RoomCaseCard';
import { RoomQuestions } from './RoomQuestions';

interface RoomConfigSheetProps {
  navigation: Pick<Navigation, 'navigate'>;
  modalRef: RefObject<ActionSheet | null>;
}

/** Configures one room, and walks on through the others. */
export function RoomConfigSheet({ navigation, modalRef }: RoomConfigSheetProps) {
  const {
    thirdComplexStepModel: model,
    theThirdEasyStepModel: cases,
    dnaDetailModel: atlas,
  } = useVisitStore().dispatch;
  const { roomInfo, answerList } = useStore((root) => root.thirdComplexStepModel);
  const question = useStore((root) => questionOfRoom(root.thirdComplexStepModel));
  const rooms = useStore((root) => root.theFirstStepModel.allHouseRoomList);
  const productList = useStore((root) => root.theThirdEasyStepModel.productList);
  const hasFailed = useStore((root) => root.theThirdEasyStepModel.hasBoardFailed);
  const scope = usePageScope();
  const scroll = useListScroll();
  /** How many rooms have been shown since the sheet opened. */
  const [clickIndex, setClickIndex] = useState(1);
  const [pendingLoads, setPendingLoads] = useState(0);
  const canLoadMore = useRef(false);
  const answer = findRoom(answerList, roomInfo.roomId);
  const isLastRoom = clickIndex >= rooms.length;

  // A corrected floor plan has other rooms.
  useEffect(() => {
    if (!answer) modalRef.current?.close();
  }, [answer, modalRef]);

  const load = async (room: Pick<Room, 'roomId' | 'usageId'>) => {
    setPendingLoads((count) => count + 1);
    await model.publicGetProductBoard({ room });
    setPendingLoads((count) => count - 1);
  };
  useRecovery(() => answer && load(answer), cases.boardFailure);
  const loadMoreAfterFling = () =>
    scope.after(100, () => {
      if (canLoadMore.current) cases.getNextProductPage();
      canLoadMore.current = false;
    });
  const nextRoom = () => {
    scroll.scrollTo(0);
    setClickIndex(clickIndex + 1);
    load(rooms[(rooms.findIndex(({ roomId }) => roomId === roomInfo.roomId) + 1) % rooms.length]);
    trackDemand.nextRoom();
  };
  const close = () => {
    modalRef.current?.close();
    trackDemand.closeRoom();
  };
  const reset = () => {
    atlas.setState({ dnaId: -1, roomUsageId: 0, dnaRoomId: 0 });
    cases.clearProductList();
    scroll.forget();
    setClickIndex(1);
  };

  return (
    <ActionSheet ref={modalRef} swipeToClose={false} onClosed={reset} style={looks.tallSheet}>
      <SheetHeading title={question?.usageName} />
      {answer && (
        <List
          ref={scroll.list}
          data={productList}
          keyExtractor={({ productId }) => String(productId)}
          renderRow={(item, index) => <RoomCaseCard {...{ navigation, item, index, answer }} />}
          ListHeaderComponent={
            <RoomQuestions navigation={navigation} answer={answer} onScenesChange={() => load(answer)} />
          }
          ListEmptyComponent={
            pendingLoads ? (
              <ActivityIndicator color={amber} />
            ) : (
              <NoCases text="暂无匹配功能的效果图，请重新选择功能" hasFailed={hasFailed} />
            )
          }
          onMomentumScrollBegin={() => {
            canLoadMore.current = true;
          }}
          onEndReached={loadMoreAfterFling}
          onEndReachedThreshold={0.5}
          onScroll={scroll.onScroll}
          scrollEventThrottle={16}
          onLayout={scroll.restore}
          contentContainerStyle={styles.content}
        />
      )}
      <ButtonBar>
        <Press aria-label="收起" onPress={close}>
          <Image source={SubmitDesignImages.packUp} style={styles.packUp} />
        </Press>
        <PillButton
          text={isLastRoom ? '完成配置' : `下一个房间${clickIndex}/${rooms.length}`}
          onPress={isLastRoom ? close : nextRoom}
          style={looks.fill}
        />
      </ButtonBar>
      {productList.length > 0 && <BackToTop scroll={scroll} bottom={PreDimens.p300} />}
    </ActionSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: PreDimens.p200 },
  packUp: { width: PreDimens.p88, height: PreDimens.p88 },
});
