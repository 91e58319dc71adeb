import { LightStatusBar } from 'dovra-design/core';
import { PreColors, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import { usePageScope } from '@/component/page/usePageScope';
import { useBackPressed } from '@/component/useBackPressed';
import type { SoftItem, Space } from '../../decorate/types';
import { VisualSaveTipsModal } from '../../selection/dialogs/VisualSaveTipsModal';
import { PromptBox } from '../panels/PromptBox';
import { headerHeight, menuWidth, RoomMenus } from './RoomMenus';
import { type NoticeKind, RoomNotice } from './RoomNotice';
import { type ReplaceMap, saveTip } from './roomSelection';
import { useRoomSelection } from './useRoomSelection';
import { VisualSelectionDrawer } from './VisualSelectionDrawer';
import { ZoomableImage } from './ZoomableImage';

export interface SpaceSoftVisualSelectionParams {
  spaceDesignInfo?: Space;
  spaceItemReplaceMap?: ReplaceMap;
  onSpaceSelectionReplaceCallback?(records: ReplaceMap): void;
}

/** Half of an upright screen is too narrow for a furniture row. */
const minDrawerWidth = 270;

/** Replaces the furniture of one room, with a new picture after each choice. It stores nothing itself. */
export default function SpaceSoftVisualSelectionPage(props: ScreenProps<SpaceSoftVisualSelectionParams>) {
  const { navigation } = props;
  const { spaceDesignInfo: space, spaceItemReplaceMap, onSpaceSelectionReplaceCallback } = paramsOf(props);
  const scope = usePageScope();
  const { width } = useWindowDimensions();
  const room = useRoomSelection(space, spaceItemReplaceMap);
  const tips = useRef<VisualSaveTipsModal>(null);
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const [isMenuHidden, setIsMenuHidden] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [tip, setTip] = useState<NoticeKind>();

  const leave = (records?: ReplaceMap) =>
    scope.leave(() => {
      if (records) callParam(onSpaceSelectionReplaceCallback, records);
      setIsDrawerOpen(false);
      leavePage(navigation, { to: 'pop' });
    });
  const save = () => {
    setTip(undefined);
    setIsAsking(false);
    if (room.isChanged())
      tips.current?.show(...saveTip(room.records, space?.spaceUsageName), () => leave(room.records));
    else leave();
  };
  const close = () => {
    setTip(undefined);
    if (room.isChanged()) setIsAsking(true);
    else leave();
  };
  useBackPressed(navigation, close);

  const openCategory = async (item?: SoftItem) => {
    if (!item || !(await room.chooseCategory(item))) return;
    setIsDrawerOpen(true);
    setTip(undefined);
  };
  const toggleDrawer = () =>
    room.categorySelected
      ? setIsDrawerOpen(!isDrawerOpen)
      : openCategory(space?.optionalSoftResponseList?.[0]);
  const replace = (record: SoftItem) => {
    const sku = record.furnitureSelected;
    if (room.replace(record)) return;
    tips.current?.show(undefined, sku?.lastCategoryName, true);
    setTip(sku?.visibleFlag === 1 ? 'partlyUndrawable' : 'undrawable');
  };

  const notice = tip ?? (room.status === 'shown' ? undefined : room.status);
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <ZoomableImage
        key={room.visualImage}
        uri={room.visualImage}
        onPress={() => (isDrawerOpen ? setIsDrawerOpen(false) : setIsMenuHidden(!isMenuHidden))}
      />
      {notice && <RoomNotice kind={notice} left={menuWidth} onDismiss={() => setTip(undefined)} />}
      <VisualSelectionDrawer
        width={Math.max(width / 2, minDrawerWidth)}
        left={menuWidth}
        top={headerHeight()}
        isOpen={isDrawerOpen}
        selectionInfo={room.categorySelected}
        replaceInfo={room.records.get(String(room.categorySelected?.superKey))}
        onReplaceCallBack={replace}
        onClose={() => setIsDrawerOpen(false)}
      />
      {space && (
        <RoomMenus
          space={space}
          selected={room.categorySelected}
          isHidden={isMenuHidden}
          isDrawerOpen={isDrawerOpen}
          onBack={close}
          onSave={save}
          onCategory={openCategory}
          onToggleDrawer={toggleDrawer}
        />
      )}
      {isAsking && (
        <PromptBox
          subTitle="是否要保存所选家具清单？"
          mask="rgba(0,0,0,0.8)"
          plainColor={PreColors.gray_five}
          actions={[
            { label: '保存', active: true, action: save },
            { label: '不保存', action: () => leave() },
          ]}
        />
      )}
      <VisualSaveTipsModal ref={tips} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: 'black' } });
