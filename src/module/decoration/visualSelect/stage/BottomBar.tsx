import { Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { useEffect, useState } from 'react';
import {
  Image,
  LayoutAnimation,
  type LayoutRectangle,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { amount } from '@/component/common/money/amount';
import { sum } from '@/component/common/money/sum';
import { isWholeHouse, spaceKey } from '../../decorate/draft/spaces';
import { useSolution } from '../../solution/solutionStore';
import { useVisual } from '../model/visualSelectModel';
import { currentSpace, type VisualState } from '../model/visualState';
import * as Images from '../VisualSelectImages';
import { visualColors } from '../visualConstants';
import { Bubble, BubbleText } from './Bubble';
import { PillButton } from './PillButton';
import { PriceTicker } from './PriceTicker';
import type { Stage } from './Stage';

export const bottomBarHeight = 55;

/** How wide a window has room for the whole bar. */
const usualWidth = 700;

const effectName = (isHardOnly: boolean) => (isHardOnly ? '硬装效果' : '软硬装效果');

function priceSplit(state: VisualState): string {
  if (!state.schemeIds.softBase || state.hardMode) return '当前为全屋硬装总价';
  const text = (...amounts: number[]) => amount(sum(amounts), { grouped: true });
  return `硬装${text(state.defaultHardPrice, state.hardPrice)}元 软装${text(state.defaultSoftPrice, state.softPrice)}元`;
}

function readBar(state: VisualState) {
  const space = currentSpace(state);
  const { totalPrice, hardMode, showChoosePop, showPricePop } = state;
  const hasUnseenChanges = state.spaceStatusMapUseTab.has(spaceKey(space ?? {}));
  return {
    totalPrice,
    hardMode,
    showChoosePop,
    split: showPricePop ? priceSplit(state) : undefined,
    hasSoftPackage: !!state.schemeIds.softBase,
    isRoom: !isWholeHouse(space),
    canRestore: state.spaceStatusMap.has(spaceKey(space ?? {})),
    canRender: hasUnseenChanges || state.hasRendered,
    needsHint: hasUnseenChanges && !state.hasRendered,
  };
}

/** The bar and the bubbles above it. Its controls are its direct children, so their `x` is that on the screen. */
export function BottomBar({ stage, isExperiencePage }: { stage: Stage; isExperiencePage: boolean }) {
  const bar = useVisual(readBar);
  const toggle = (popover: 'showChoosePop' | 'showPricePop', isShown: boolean) => {
    LayoutAnimation.easeInEaseOut();
    stage.visual.show({ [popover]: isShown });
  };
  // The phone's larger texts take more of it.
  const { width, fontScale } = useWindowDimensions();
  const isNarrow = width / fontScale < usualWidth;
  const hasSet = useSolution((state) => state.hasSet);
  const [hardSoftBtnLayout, setHardSoftBtnLayout] = useState<LayoutRectangle>();
  const [priceBtnLayout, setPriceBtnLayout] = useState<LayoutRectangle>();

  // The hint covers part of the SKU list, so it shows once and briefly.
  const [isHintOver, setIsHintOver] = useState(false);
  useEffect(
    () => (bar.needsHint ? stage.scope.after(3000, () => setIsHintOver(true)) : undefined),
    [bar.needsHint, stage],
  );

  const chooseEffect = (isHardOnly: boolean) => {
    if (isHardOnly !== bar.hardMode) stage.visual.solutionHardSoftChange(!isHardOnly);
    stage.scope.after(300, () => toggle('showChoosePop', false));
  };

  return (
    <>
      <View style={[styles.bar, isNarrow && styles.narrowBar]}>
        <PillButton
          label="还原"
          isSmall={isNarrow}
          outline={PreColors.white}
          icon={bar.canRestore ? Images.restore_active : Images.restore_inactive}
          disabled={!bar.canRestore}
          style={[styles.small, !isExperiencePage && styles.restore]}
          onPress={stage.rollBackSpace}
        />
        {isExperiencePage && (
          <PillButton
            label="全景图"
            isSmall={isNarrow}
            outline={PreColors.white}
            style={styles.small}
            onPress={stage.openPanorama}
          />
        )}
        {isExperiencePage && bar.hasSoftPackage && (
          <PillButton
            label={effectName(bar.hardMode)}
            isSmall={isNarrow}
            outline={PreColors.white}
            arrow={Images.arrow_down}
            style={[styles.small, styles.effect]}
            onLayout={({ nativeEvent }) => setHardSoftBtnLayout(nativeEvent.layout)}
            onPress={() => toggle('showChoosePop', !bar.showChoosePop)}
          />
        )}
        {!hasSet && (
          <View
            style={[
              styles.price,
              isExperiencePage ? styles.priceBeside : styles.priceCentred,
              isExperiencePage && isNarrow && styles.priceClose,
            ]}
          >
            {!isNarrow && <Text style={styles.word}>方案总价</Text>}
            <PriceTicker price={bar.totalPrice} />
            <Text style={styles.word}>元</Text>
          </View>
        )}
        {!hasSet && isExperiencePage && (
          <Press
            // A move alone reports no layout in a browser, and the icon moves with the price's length.
            key={`${String(bar.totalPrice).length}${bar.hasSoftPackage}`}
            aria-label="价格明细"
            style={styles.info}
            onLayout={({ nativeEvent }) => setPriceBtnLayout(nativeEvent.layout)}
            onPress={() => toggle('showPricePop', !bar.split)}
          >
            <Image source={Images.price_info} style={styles.mark} />
          </Press>
        )}
        {bar.isRoom && (
          <PillButton
            label="看看效果"
            isSmall={isNarrow}
            time={1000}
            outline={visualColors.accent}
            disabled={!bar.canRender}
            style={[styles.render, !isExperiencePage && styles.wide]}
            onPress={stage.render}
          />
        )}
      </View>
      {!isExperiencePage && bar.isRoom && bar.needsHint && !isHintOver && (
        <Bubble style={styles.hint}>
          <BubbleText>点击查看替换商品后的效果图</BubbleText>
          <BubbleText>你也可以替换多项后一起查看</BubbleText>
        </Bubble>
      )}
      {bar.showChoosePop && hardSoftBtnLayout && (
        <Bubble style={[styles.effects, { left: hardSoftBtnLayout.x - 18 }]}>
          {[false, true].map((isHardOnly) => (
            <Press
              key={effectName(isHardOnly)}
              role="radio"
              aria-checked={isHardOnly === bar.hardMode}
              style={styles.effectRow}
              onPress={() => chooseEffect(isHardOnly)}
            >
              <BubbleText>{effectName(isHardOnly)}</BubbleText>
              {isHardOnly === bar.hardMode && <Image source={Images.check} style={styles.mark} />}
            </Press>
          ))}
        </Bubble>
      )}
      {bar.split && priceBtnLayout && (
        <Bubble style={[styles.split, { left: priceBtnLayout.x - 130 + priceBtnLayout.width / 2 }]}>
          <BubbleText>{bar.split}</BubbleText>
        </Bubble>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: bottomBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 30,
    pointerEvents: 'box-none',
  },
  narrowBar: { paddingHorizontal: 10 },
  small: { flexShrink: 1, height: 30, marginLeft: 8 },
  restore: { width: 80 },
  effect: { width: 110 },
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  priceCentred: { position: 'absolute', left: 0, right: 0 },
  priceBeside: { marginLeft: 60 },
  priceClose: { marginLeft: 8 },
  word: { fontSize: 13, color: PreColors.white },
  info: { padding: 6 },
  mark: { width: 16, height: 16 },
  render: { marginLeft: 'auto', paddingHorizontal: 18 },
  wide: { width: 170 },
  hint: { right: 15, bottom: 46, width: 200, pointerEvents: 'none' },
  effects: { bottom: 56, width: 130 },
  effectRow: { height: 34, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  split: { bottom: 60, width: 260 },
});
