/*
 * Shows one room's designs on a landscape screen and lets the user take one of them. The design in
 * state drives the large picture, the title and the raised thumbnail, and it is compared by object
 * identity throughout. Nothing reaches the caller while browsing: only the main button builds a
 * changed room and passes it to selectCallBack. Going back with another design chosen first asks
 * whether to discard it. Both ways out go through leave.
 */
import { nativeDriver } from '@kelvra/platform';
import { PreColors, PreDimens, PreImage, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Animated, Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { leavePage } from '@/component/leavePage';
import { withKeys } from '@/component/list/withKeys';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { useBackPressed } from '@/component/useBackPressed';
import { Page } from '@/services/tracking';
import { MainButton } from '../components/BottomBar';
import { ICON_BUTTON_SIZE, IconButton, LandscapeScreen, useOverlay } from '../components/LandscapeScreen';
import { differenceText } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import type { ReplaceRoom, RoomDesign } from '../types';
import { chosenDesign, designsOf, differenceOf } from './roomChoices';

/**
 * Both fields are optional: without an item the page works on an empty room, which has no designs.
 */
export interface SpaceReplaceParams {
  item?: ReplaceRoom;
  /** Gets a copy of the room in which the taken design is selected. */
  selectCallBack?(room: ReplaceRoom): void;
}

/**
 * The lift of the chosen thumbnail is also the strip's top padding, so the raised picture has room
 * inside the scroll view. The two must stay equal.
 */
const RAISE = 10;

/** Runs from `from` to `to` whenever the trigger changes. */
function useTiming(trigger: unknown, toValue: number, duration: number, from?: number): Animated.Value {
  // The lazy initialiser keeps one Animated.Value over all renders. Without `from` it starts at 0,
  // so a thumbnail that is selected at first slides up from 0 to -10.
  const [value] = useState(() => new Animated.Value(from ?? 0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the trigger restarts the animation
  useEffect(() => {
    // With `from` the value jumps back before each run: the picture's opacity goes from 0.5 to 1
    // for each new design. Without it the run goes on from wherever the value stands, so a
    // thumbnail let go halfway turns round smoothly.
    if (from !== undefined) value.setValue(from);
    const run = Animated.timing(value, { toValue, duration, useNativeDriver: nativeDriver });
    run.start();
    // Stops the old run before the next one starts, and on unmount, so that two runs don't drive
    // the same value.
    return () => run.stop();
  }, [trigger, toValue]);
  return value;
}

function Thumbnail({
  design,
  isSelected,
  onPress,
}: {
  design: RoomDesign;
  isSelected: boolean;
  onPress(): void;
}) {
  // A negative offset moves up: the selected thumbnail goes to -10 and the others return to 0,
  // each in 100 ms.
  const translateY = useTiming(isSelected, isSelected ? -RAISE : 0, 100);
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <Pressable role="button" aria-label={design.spaceUseName} aria-pressed={isSelected} onPress={onPress}>
        <PreImage
          uri={design.roomImgUrl}
          defaultImage={DnaModuleImages.default_img}
          style={styles.thumbnail}
        />
        {isSelected ? (
          <View style={styles.veil}>
            <Image source={DnaModuleImages.space_selected} style={styles.tick} />
          </View>
        ) : null}
      </Pressable>
    </Animated.View>
  );
}

/**
 * The side boxes flex equally, which keeps the title in the middle whatever stands to its right.
 * That is a badge for the scheme's own design (isDefault 1), else the price difference against the
 * room. Touches pass through the whole block.
 */
const DesignTitle = ({ room, design }: { room: ReplaceRoom; design: RoomDesign }) => (
  <View pointerEvents="none" style={styles.titles}>
    <View style={PreStyles.rowCenter}>
      <View style={styles.side} />
      <Text numberOfLines={1} style={styles.title}>
        {design.spaceUseName}
      </Text>
      <View style={styles.side}>
        {design.isDefault === 1 ? (
          <Image source={DnaModuleImages.icon_space_default} style={styles.badge} />
        ) : (
          <Text style={styles.price}>{differenceText(differenceOf(room, design))}</Text>
        )}
      </View>
    </View>
    <Text style={styles.facts}>
      {design.spaceStyleName} · {design.spaceSeriesName} · {design.roomFurnitureNum}件家具
    </Text>
  </View>
);

function SpaceReplacePage(props: ScreenProps<SpaceReplaceParams>) {
  const { navigation } = props;
  // The params are read once and kept, so the design objects stay the same from render to render.
  // The `===` comparisons below depend on that.
  const [{ item = {}, selectCallBack }] = useState(() => paramsOf<SpaceReplaceParams>(props));
  const designs = designsOf(item);
  // Falls back to the first design when none is marked. With an empty list it is undefined, and
  // the page then shows neither title nor picture.
  const original = chosenDesign(item) ?? designs.at(0);
  const [design, setDesign] = useState(original);
  const [isAsking, setIsAsking] = useState(false);
  const scope = usePageScope();
  const overlay = useOverlay();
  const pictureOpacity = useTiming(design, 1, 400, 0.5);

  // The follow-up runs after leavePage, so the caller gets its room once this page has begun to
  // go.
  const leave = (after?: () => void) =>
    scope.leave(() => {
      leavePage(navigation);
      after?.();
    });
  // Choosing another design and then the first one again counts as unchanged, and the page leaves
  // without asking.
  const backPressed = () => (design === original ? leave() : setIsAsking(true));
  useBackPressed(navigation, backPressed);
  // Rewrites the mark on every design, so an earlier choice is cleared: with the second of three
  // on show, isSelect becomes false, true, false. Room and designs are copied, which leaves the
  // objects from the params as they were.
  const take = () =>
    leave(() =>
      callParam(selectCallBack, {
        ...item,
        optionalSpaceList: designs.map((entry) => ({ ...entry, isSelect: entry === design })),
      }),
    );

  return (
    <LandscapeScreen
      picture={design?.roomImgUrl || undefined}
      pictureOpacity={pictureOpacity}
      overlay={overlay}
      isAsking={isAsking}
      onStay={() => setIsAsking(false)}
      onDiscard={() => leave()}
    >
      <View pointerEvents="box-none" style={styles.bar}>
        <IconButton
          label="返回"
          icon={DnaModuleImages.white_left_arrow}
          onPress={() => overlay.act(backPressed)}
        />
        {design ? <DesignTitle room={item} design={design} /> : null}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.thumbnails}
      >
        {withKeys(designs).map(({ item: entry, key }) => (
          <Thumbnail
            key={key}
            design={entry}
            isSelected={entry === design}
            onPress={() => overlay.act(() => setDesign(entry))}
          />
        ))}
      </ScrollView>
      <MainButton
        text={`${item.spaceName ?? ''}采用此设计`}
        onPress={() => overlay.act(take)}
        style={styles.button}
      />
    </LandscapeScreen>
  );
}

const styles = StyleSheet.create({
  bar: { ...PreStyles.rowCenter, paddingTop: PreDimens.p10, paddingRight: ICON_BUTTON_SIZE },
  titles: { flex: 1, gap: PreDimens.p6 },
  side: { flex: 1, minWidth: PreDimens.p240 },
  title: { flexShrink: 1, fontSize: PreDimens.p36, fontWeight: 'bold', color: PreColors.white },
  badge: { width: PreDimens.p100, height: PreDimens.p32, marginLeft: PreDimens.p20 },
  price: {
    marginLeft: PreDimens.p30,
    fontSize: PreDimens.p32,
    fontWeight: 'bold',
    color: PreColors.Orange.orange_2,
  },
  facts: { textAlign: 'center', fontSize: PreDimens.p24, color: PreColors.Grey.grey_5 },
  strip: { flexGrow: 0, alignSelf: 'center', maxWidth: '100%', marginTop: 'auto' },
  // The chosen thumbnail stands higher than the others.
  thumbnails: { gap: PreDimens.p40, paddingTop: RAISE, paddingHorizontal: PreDimens.p20 },
  thumbnail: {
    width: PreDimens.p180,
    height: PreDimens.p112,
    borderRadius: PreDimens.p8,
    borderWidth: 1,
    borderColor: PreColors.white,
  },
  veil: {
    ...PreStyles.center,
    position: 'absolute',
    width: '100%',
    height: '100%',
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.modal_transparent_4,
  },
  tick: { width: PreDimens.p48, height: PreDimens.p48 },
  button: {
    alignSelf: 'center',
    minHeight: PreDimens.p72,
    marginVertical: PreDimens.p24,
    paddingHorizontal: PreDimens.p60,
    borderRadius: PreDimens.p36,
  },
});

export default Page({ name: '空间替换搭配' })(SpaceReplacePage);
