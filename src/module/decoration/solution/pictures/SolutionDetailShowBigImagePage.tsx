/*
 * Shows the pictures of a design one at a time, with a tab for each room, a save button and, where
 * the design may be changed, a bar that leads to the visual selection. Pictures come from the
 * design in the store, or from the parameters if there was none when the page opened. Two indexes
 * move together: one counts pictures across all rooms, the other counts tabs. A swipe sets both,
 * while a tab turns the viewer to the first picture of its room.
 */
import { Message, NavigationBar } from 'dovra-design';
import { BarPicture, type Pager, PictureViewer, Press } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { savePicture } from '@/component/browse/savePicture';
import { leavePage } from '@/component/leavePage';
import { LightStatusBar } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useCenteredTab } from '@/component/tabs/useCenteredTab';
import { listOf } from '@/services';
import { Page } from '@/services/tracking';
import {
  getSelectRoomId,
  getSpaceImageList,
  type SpaceImage,
  type SpaceImageTab,
} from '../../decorate/draft/pictures';
import type { Solution } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { isChangeable, type RoomParams } from '../detail/entries';
import backWhite from '../images/back_white.png';
import { useSolution } from '../solutionStore';
import { GoSelectBar, goSelectBarHeight, trackGoSelect } from './GoSelectBar';
import { PlayButton } from './PlayButton';

export interface BigImageParams {
  /**
   * These two lists are used when the page opens without a design in the store; otherwise both are
   * derived from that design.
   */
  images?: SpaceImage[];
  spaces?: SpaceImageTab[];
  /**
   * Position in the whole list of pictures, not within a room.
   */
  topNumIndex?: number;
  /** Read only by a link: the visit's models know whether the design on show may be changed. */
  canVisualSelect?: boolean;
  /** Leads to the room. */
  visualSelectPassProps?: RoomParams;
  /** A staff app plays and saves by itself. */
  isMorvel?: boolean;
  /**
   * Handed to the play button, which needs the addresses of the tour and the video. The pictures
   * are not taken from it.
   */
  solutionData?: Solution;
}

/** The effect pictures of a solution, one at a time. */
function SolutionDetailShowBigImagePage(props: ScreenProps<BigImageParams>) {
  const { navigation } = props;
  const params = paramsOf(props);
  const { isMorvel, visualSelectPassProps } = params;
  // Either source is enough: the store for a design on show, the parameter for a link.
  const canVisualSelect = useSolution(isChangeable) || params.canVisualSelect;
  const solution = useSolution(({ solutionData }) => solutionData);
  // Only a link brings pictures without their design. Furniture that is saved in the room changes the others.
  const [isLinked] = useState(!solution);
  // `isLinked` keeps the value of the first render, so a design that reaches the store later does
  // not replace the linked pictures under the reader. For a design from the store, the lists are
  // derived anew on each render and follow its changes.
  const { images, spaces } =
    solution && !isLinked
      ? getSpaceImageList(solution)
      : { images: listOf(params.images), spaces: listOf(params.spaces) };
  const viewer = useRef<Pager>(null);
  // Falls back to the first picture if the position is missing or past the end: with 5 pictures, 9
  // becomes 0.
  const [chooseIndex, setChooseIndex] = useState(
    images[params.topNumIndex ?? 0] ? (params.topNumIndex ?? 0) : 0,
  );
  // Each picture carries the index of its tab, so the right room is marked from the start. An
  // empty list gives tab 0.
  const [tabIndex, setTabIndex] = useState(images[chooseIndex]?.index ?? 0);
  const { barRef, onTabLayout } = useCenteredTab(tabIndex);
  // Undefined when there are no pictures; saving and the play button both check for that.
  const shown: SpaceImage | undefined = images[chooseIndex];

  // Called by the viewer with the page it has turned to. The tab follows from the picture, so
  // swiping past the last one of a room marks the next room.
  const onPage = (index: number) => {
    setChooseIndex(index);
    setTabIndex(images[index].index);
  };
  // `initIndex` is where the room starts in the joined list: if the first room has pictures 0 to
  // 2, the second tab turns to 3. The optional call covers a viewer that is not mounted.
  const pressTab = (index: number) => {
    viewer.current?.setPage(spaces[index].initIndex);
    setTabIndex(index);
  };
  // Does nothing without an address. In the staff app the picture is handed over by message, since
  // that app saves it by itself.
  const savePhoto = () => {
    if (!shown?.url) return;
    if (isMorvel) Message.sendMessage('message.decoration.submit.design.download', { url: shown.url });
    else savePicture(shown.url);
  };
  // `roomId` comes after the spread and so replaces one in `room`: the selection opens in the room
  // of the picture on show, not in the one the page was opened with.
  const goSelect = (room: RoomParams): void => {
    trackGoSelect();
    const roomId = getSelectRoomId(chooseIndex, images);
    navigation.push('VisualSelectPage', { ...room, roomId, source: '方案空间图集页' });
  };

  return (
    <View style={styles.page}>
      <LightStatusBar />
      <NavigationBar
        title="方案效果图"
        noLine
        style={styles.bar}
        textStyle={styles.white}
        leftImage={backWhite}
        leftIconStyle={styles.back}
        onLeftClick={() => leavePage(navigation, { to: 'pop' })}
        rightView={
          <BarPicture
            label="保存图片"
            source={DecorateImages.downIconNew}
            style={styles.save}
            onPress={savePhoto}
          />
        }
      />
      <ScrollView
        ref={barRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.tabs}
        contentContainerStyle={styles.tabRow}
      >
        {spaces.map(({ title, num }, index) => (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: two rooms may have the same name
            key={index}
            role="tab"
            aria-selected={index === tabIndex}
            onLayout={onTabLayout(index)}
            onPress={() => pressTab(index)}
          >
            <Text style={[styles.tab, index === tabIndex && styles.white]}>
              {title}({num})
            </Text>
          </Press>
        ))}
      </ScrollView>
      <View style={styles.viewer}>
        <PictureViewer
          ref={viewer}
          pictures={images.map(({ url }) => url)}
          initialPage={chooseIndex}
          onPage={onPage}
        />
        {shown?.type && <PlayButton kind={shown.type} solution={params.solutionData} isMorvel={isMorvel} />}
      </View>
      <View style={styles.notice}>
        <Text style={styles.noticeText}>
          由于光线、角度、出图范围等原因，各空间效果图仅供参考，具体以实际商品清单为准
        </Text>
      </View>
      {canVisualSelect && visualSelectPassProps && (
        <GoSelectBar onPress={() => goSelect(visualSelectPassProps)} />
      )}
    </View>
  );
}

/**
 * The notice is placed above the height of the selection bar even when that bar is not drawn, so
 * it stays at the same spot in both cases. The viewer's bottom margin leaves space for both.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.bgBlackDark },
  bar: { backgroundColor: PreColors.modal_transparent },
  white: { color: PreColors.white },
  back: { width: PreDimens.p60, height: PreDimens.p60, marginLeft: PreDimens.p16 },
  save: { width: PreDimens.p48, height: PreDimens.p48, margin: PreDimens.p20, marginRight: PreDimens.p30 },
  tabs: { flexGrow: 0, height: PreDimens.p100, marginTop: PreDimens.p20 },
  tabRow: { gap: PreDimens.p80, paddingHorizontal: PreDimens.p60 },
  tab: { fontSize: PreDimens.p28, lineHeight: PreDimens.p100, color: PreColors.warmGrey },
  viewer: { flex: 1, marginBottom: PreDimens.p300 },
  notice: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: goSelectBarHeight + PreDimens.p40,
    height: PreDimens.p100,
    justifyContent: 'center',
    paddingHorizontal: PreDimens.p40,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  noticeText: { fontSize: PreDimens.p24, lineHeight: PreDimens.p36, color: PreColors.white },
});

export default Page({ name: '查看大图', value: { open_from: '方案详情' } })(SolutionDetailShowBigImagePage);
