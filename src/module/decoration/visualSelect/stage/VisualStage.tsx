/*
 * Puts the landscape selection page together in layers: the room's picture or a failure at the
 * bottom, then the controls, a press catcher while the controls are hidden, and the render
 * progress on top. One `Stage` object lives as long as the page and supplies the actions and the
 * animated opacities. What is drawn comes mostly from the visual store, so the children need few
 * props. Server messages, the back button and a newly loaded design are all passed on to that same
 * stage.
 */
import { Gradient } from '@kelvra/platform';
import { PageContainer } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ClearSides } from '@/component/page/ClearSides';
import { paramsOf } from '@/component/page/paramsOf';
import { useLandscape } from '@/component/page/useLandscape';
import { usePageScope } from '@/component/page/usePageScope';
import { useBackPressed } from '@/component/useBackPressed';
import { sameId } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { Page } from '@/services/tracking';
import { isWholeHouse, spaceKey } from '../../decorate/draft/spaces';
import { useSolution } from '../../solution/solutionStore';
import { useVisitStore } from '../../store';
import { getSelectedCount } from '../model/spaces';
import { useIsExperience, useVisual } from '../model/visualSelectModel';
import { currentSpace } from '../model/visualState';
import { VisualChildrenSkuSelect } from '../panels/VisualChildrenSkuSelect';
import { VisualCustomGround } from '../panels/VisualCustomGround';
import { VisualFloorHeatingSpaceComponent } from '../panels/VisualFloorHeatingSpaceComponent';
import { VisualPublicModalComponent } from '../panels/VisualPublicModalComponent';
import { VisualSkuListPanel } from '../panels/VisualSkuListPanel';
import { VisualRenderProgress } from '../render/VisualRenderProgress';
import { visualColors } from '../visualConstants';
import { BackArrow, tabTop } from './BackArrow';
import { BottomBar, bottomBarHeight } from './BottomBar';
import { PillButton } from './PillButton';
import { experienceNotice, Stage, type VisualSelectParams } from './Stage';
import { VisualCategoryBar } from './VisualCategoryBar';
import { VisualImageWithPlaceholder } from './VisualImageWithPlaceholder';
import { VisualSpaceTabs } from './VisualSpaceTabs';

export const trackedStage = Page<ScreenProps<VisualSelectParams>>({
  name: '软硬装选配页',
  // The route's params win over the screen's props, and the fixed defaults come last. `??` lets an
  // explicit false from the route stand instead of falling through to the props.
  value: ({ navigation: { state }, screenProps }) => ({
    page_type: '实时选配',
    is_expMode: state.params?.experienceVirtual ?? screenProps?.experienceVirtual ?? false,
    source: state.params?.source ?? screenProps?.source ?? '其他',
  }),
});

/**
 * A whole-house plan is fitted inside a white ground, while a room's picture covers the screen and
 * keeps the last loaded one until the next is ready. The veil lies above both and fades by the
 * stage's value. It sits inside the `Press`, so a press on it still brings the controls back.
 */
function RoomPicture({ stage }: { stage: Stage }) {
  // A room without an `actualImage` shows its `headImage`. The same `headImage` is also the
  // placeholder, so the first rendered picture loads behind something already familiar.
  const { uri, headImage, isPlan } = useVisual((state) => {
    const space = currentSpace(state);
    return {
      uri: space?.actualImage || space?.headImage,
      headImage: space?.headImage,
      isPlan: isWholeHouse(space),
    };
  });
  return (
    <Press aria-label="效果图" style={StyleSheet.absoluteFill} onPress={() => stage.operationAnimate(true)}>
      {uri && isPlan ? (
        <View style={styles.planGround}>
          <Picture source={{ uri }} resizeMode="contain" style={styles.plan} />
        </View>
      ) : null}
      {uri && !isPlan ? (
        <VisualImageWithPlaceholder
          source={{ uri }}
          placeholderSource={headImage}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onLoadFinish={stage.onPictureLoaded}
        />
      ) : null}
      <Animated.View style={[styles.veil, { opacity: stage.fadeInAnimated }]} />
    </Press>
  );
}

const shade = ['black', 'transparent'];

/**
 * Each gradient is black at its own edge and fades inward; the bottom one, for example, runs from
 * y 1 up to y 0.
 */
const EdgeShading = () => (
  <View style={styles.shading}>
    <Gradient colors={shade} style={styles.top} />
    <Gradient colors={shade} start={{ x: 0, y: 1 }} end={{ x: 0, y: 0 }} style={styles.bottom} />
    <Gradient colors={shade} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.left} />
    <Gradient colors={shade} start={{ x: 1, y: 0 }} end={{ x: 0, y: 0 }} style={styles.right} />
  </View>
);

/** The switch between the viewing angles of a room. */
function Angles({ stage }: { stage: Stage }) {
  // The empty object stands in for a missing room so that a key can still be built. `isRoom` is
  // false in that case, and nothing is drawn from the lookup.
  const { angles, isRoom } = useVisual((state) => {
    const space = currentSpace(state);
    return {
      angles: state.dualSightImageMap.get(spaceKey(space ?? {})),
      isRoom: !!space && !isWholeHouse(space),
    };
  });
  if (!isRoom) return null;
  // A single picture leaves nothing to switch between, so only the button for more angles remains.
  // Two pictures give 视角1 and 视角2 in front of it.
  const pictures = angles && angles.imageListInfo.length > 1 ? angles.imageListInfo : [];
  return (
    <View style={styles.angles}>
      {pictures.map(({ viewId }, index) => {
        // A press on the current angle stops at `isCurrent ||` and never reaches `changeAngle`.
        const isCurrent = sameId(viewId, angles?.currentVisualAngle);
        return (
          <PillButton
            key={viewId}
            label={`视角${index + 1}`}
            aria-selected={isCurrent}
            outline={isCurrent ? undefined : PreColors.white}
            onPress={() => isCurrent || stage.changeAngle(viewId)}
          />
        );
      })}
      <PillButton
        label="更多视角"
        time={1000}
        outline={visualColors.accent}
        onPress={stage.showMorePerspectives}
      />
    </View>
  );
}

/** A room's picture in landscape, with everything that changes it on top. */
export function VisualStage({
  isExperiencePage,
  ...props
}: ScreenProps<VisualSelectParams> & { isExperiencePage: boolean }) {
  const { navigation } = props;
  const scope = usePageScope();
  const visit = useVisitStore();
  const { turnBack } = useLandscape({ hidesStatusBar: true });
  const [areControlsShown, setControlsShown] = useState(true);
  // The initializer runs for the first render only, so the stage keeps the params, scope and visit
  // it was built with. Building it in the render body would replace it, and its animated values,
  // at each render.
  const [stage] = useState(
    () =>
      new Stage({
        params: paramsOf(props),
        navigation,
        scope,
        visit,
        isExperiencePage,
        setControlsShown,
        turnBack,
      }),
  );
  // A layout effect runs before the passive effects below, so the stage is mounted by the time
  // `renew` is first called. Whatever `mount` returns becomes the cleanup.
  useLayoutEffect(() => stage.mount(), [stage]);
  // The effect doesn't read `origin`; a new value is only the signal to call `renew` again. It
  // also runs once after mounting.
  const { origin } = useSolution((state) => ({ origin: state.origin }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the design was saved or loaded again
  useEffect(() => stage.renew(), [stage, origin]);
  useMessage('MQTT_HOME_DECORATION_MESSAGE', (status) => stage.renders.handleMQMsg(status));
  // After a lost connection the stage asks about its renders itself instead of waiting for the
  // next message.
  useMessage('MQTT_HOME_DECORATION_RESUMED', () => void stage.renders.askAgain());
  useBackPressed(navigation, stage.backBtnClick);

  // Selects a boolean rather than the count, so going from one change to two gives the same result
  // here.
  const hasChanges = useVisual((state) => getSelectedCount(state) > 0);
  const failure = useVisual((state) => state.failure);
  const hasSpaces = useVisual((state) => state.spaceDesignList.length > 0);
  // True in experience mode outside the experience page. The save button then carries the notice,
  // grows from 120 to 200 and stays disabled whatever was changed.
  const isForShow = useIsExperience() && !isExperiencePage;

  // Siblings that come later lie on top. The catcher has to follow the controls, because those
  // stay mounted while hidden and would otherwise take the press meant to bring them back.
  return (
    <View style={styles.page}>
      {failure ? (
        <PageContainer indicator={failure} onIndicatorPress={stage.retry} style={styles.failure} />
      ) : (
        <RoomPicture stage={stage} />
      )}
      <Animated.View style={[styles.controls, { opacity: stage.operatingFadeInAnimated }]}>
        <EdgeShading />
        <ClearSides>
          <VisualSpaceTabs />
          <VisualCategoryBar onEditPackages={stage.editPackages} />
          <BackArrow onPress={stage.backBtnClick} />
          {!stage.isActivity && !failure && (
            <PillButton
              label={isForShow ? experienceNotice : '保存全屋'}
              time={1000}
              disabled={isForShow || !hasChanges}
              style={[styles.save, { width: isForShow ? 200 : 120 }]}
              onPress={stage.saveDraft}
            />
          )}
          <Angles stage={stage} />
          <VisualCustomGround />
          <VisualSkuListPanel />
          {hasSpaces && <BottomBar stage={stage} isExperiencePage={isExperiencePage} />}
        </ClearSides>
        <VisualChildrenSkuSelect />
        <VisualFloorHeatingSpaceComponent />
        <VisualPublicModalComponent />
      </Animated.View>
      {!areControlsShown && (
        <Press
          aria-label="显示选配面板"
          style={StyleSheet.absoluteFill}
          onPress={() => stage.operationAnimate(true)}
        />
      )}
      <VisualRenderProgress progress={stage.renders.progress} />
    </View>
  );
}

/**
 * Spelled out so that a style can override one side: `top` sets `bottom` to auto, and its height
 * of 100 then decides the size.
 */
const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

/**
 * `box-none` on the controls lets a press between them reach the picture, and the shading takes no
 * presses at all. The plan is padded by the bar's height at both ends, so it clears the bottom bar
 * and stays centred.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: PreColors.bg_gray2 },
  failure: { ...fill, backgroundColor: PreColors.white },
  planGround: { flex: 1, paddingVertical: bottomBarHeight, backgroundColor: PreColors.white },
  plan: { flex: 1 },
  veil: { ...fill, backgroundColor: PreColors.white },
  controls: { ...fill, pointerEvents: 'box-none' },
  shading: { ...fill, opacity: 0.5, pointerEvents: 'none' },
  top: { ...fill, bottom: 'auto', height: 100 },
  bottom: { ...fill, top: 'auto', height: 100 },
  left: { ...fill, right: 'auto', width: 200 },
  right: { ...fill, left: 'auto', width: 200 },
  save: { position: 'absolute', top: tabTop + 5, right: 30 },
  angles: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: bottomBarHeight,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: PreDimens.p16,
    pointerEvents: 'box-none',
  },
});
