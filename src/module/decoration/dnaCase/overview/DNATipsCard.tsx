/*
 * Draws the floating card that sums up one design solution: name, style and series, price, and a
 * row of entries that open detail windows. The card keeps no state of its own: the owner passes in
 * what is open, chosen or hidden, and taps go back through showDesign, handleShowDialog and
 * callBack. The entries table yields both the row of buttons and the WindowKind type with which
 * the owner names a window. Foot ends the card with a download button, a choose button, a chosen
 * mark or nothing, depending on platform and props.
 */
import { setting, webPage } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens, PreStyles } from 'pre_box';
import { memo } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { MainButton } from '../components/BottomBar';
import * as DnaCaseImages from '../DnaCaseImages';
import { type DesignData, DesignPanel } from './DesignPanel';
import type { UseType } from './DNASpaceCard';
import { hasSameData } from './hasSameData';

/**
 * A kind added here joins WindowKind at once, and isHidden in TipsCard then needs a key for it, as
 * the filter looks each kind up there. The order here is the order on the card.
 */
const entries = [
  { kind: 'floorPlan', label: '平面设计图', icon: DnaCaseImages.floor_plan_icon },
  { kind: 'stuff', label: '硬装清单', icon: DnaCaseImages.stuff_icon },
  { kind: 'furniture', label: '家具清单', icon: DnaCaseImages.furniture_icon },
] as const;

export type WindowKind = (typeof entries)[number]['kind'];

interface ChoiceProps {
  isCanCheck?: boolean;
  isCheck?: boolean;
  callBack?(): void;
}

interface DNATipsCardProps extends ChoiceProps {
  tipsCardProps: DesignData & {
    name?: string;
    styleName?: string;
    seriesName?: string;
    price?: number | string;
  };
  useType?: UseType;
  tipsCardOpacity?: Animated.Value;
  tipsCardBottom?: Animated.Value;
  hasDesign?: boolean;
  openDesign?: boolean;
  /**
   * Receives the current state, not the wanted one: the owner has to negate it to toggle the
   * panel.
   */
  showDesign?(openDesign: boolean): void;
  isHideFloorPlan?: boolean;
  isHideHard?: boolean;
  handleShowDialog(kind: WindowKind): void;
}

/**
 * Cuts at the first 风格: 现代风格 gives 现代, 新中式 stays whole, and a missing name gives an empty string,
 * which the card filters out before it joins style and series with a dot.
 */
export const shortStyleName = (styleName?: string): string => styleName?.split('风格')[0] ?? '';

/**
 * '980.00' becomes '980', '980.50' keeps its decimals, and the number 980 has no '.00' to cut. A
 * missing price gives empty text instead of the word undefined.
 */
export function priceText(price?: number | string): string {
  const text = String(price ?? '');
  return text.indexOf('.00') > 0 ? text.slice(0, -3) : text;
}

function Foot({ isCanCheck, isCheck, callBack }: ChoiceProps) {
  // Comes before the isCanCheck test, so in a browser the download button appears even on a card
  // that could be chosen.
  if (PlatformUtils.isWeb())
    return (
      <MainButton
        text='下载 "Kelvra生活" APP'
        onPress={() => webPage.setAddress(setting('appDownloadPage'))}
      />
    );
  if (!isCanCheck) return null;
  return isCheck ? (
    <Text style={styles.chosen}>已选择</Text>
  ) : (
    <MainButton text="选这个" onPress={() => callBack?.()} />
  );
}

function TipsCard(props: DNATipsCardProps) {
  const { tipsCardProps: solution, hasDesign, openDesign = false } = props;
  // An undefined flag counts as shown. The furniture entry has no flag, so it stays on the card
  // whatever the props say.
  const isHidden = { floorPlan: props.isHideFloorPlan, stuff: props.isHideHard, furniture: false };
  return (
    <Animated.View style={[styles.card, { opacity: props.tipsCardOpacity, bottom: props.tipsCardBottom }]}>
      {hasDesign && openDesign ? <DesignPanel {...solution} /> : null}
      <View style={styles.body}>
        <View style={styles.nameRow}>
          <Text numberOfLines={2} style={styles.name}>
            {solution.name}
          </Text>
          {hasDesign ? (
            <Press
              aria-label="设计理念"
              aria-expanded={openDesign}
              onPress={() => props.showDesign?.(openDesign)}
              style={styles.toggle}
            >
              <Image
                source={openDesign ? DnaCaseImages.close_design_idea : DnaCaseImages.open_design_idea}
                style={styles.icon}
              />
            </Press>
          ) : null}
        </View>
        <View style={styles.styleRow}>
          <Text numberOfLines={1} style={styles.style}>
            {[shortStyleName(solution.styleName), solution.seriesName].filter(Boolean).join('·')}
          </Text>
          <Text style={styles.unit}>
            <Text style={styles.price}>{priceText(solution.price)}</Text>元
            {props.useType === 'caseDetail' ? '起' : ''}
          </Text>
        </View>
        <View style={PreStyles.row}>
          {entries
            .filter(({ kind }) => !isHidden[kind])
            .map(({ kind, label, icon }) => (
              <Press key={kind} onPress={() => props.handleShowDialog(kind)} style={styles.entry}>
                <Image source={icon} style={styles.icon} />
                <Text style={PreStyles.tvLightOrange24}>{label}</Text>
              </Press>
            ))}
        </View>
      </View>
      <Foot {...props} />
    </Animated.View>
  );
}

/**
 * isWeb is read once here, when the module loads, while Foot asks again at each render. Under
 * memo, a tipsCardProps object rebuilt with equal content causes no new render; the plain
 * component renders whenever its owner does.
 */
export const DNATipsCard = PlatformUtils.isWeb() ? TipsCard : memo(TipsCard, hasSameData);

/**
 * The toggle's negative right margin takes back its own padding, so the touch area grows while the
 * icon stays in line with the body's edge.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: PreDimens.p60,
    width: PreDimens.fill_width - PreDimens.p120,
    borderRadius: PreDimens.p20,
    overflow: 'hidden',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  body: { paddingTop: PreDimens.p12, paddingHorizontal: PreDimens.p36, backgroundColor: PreColors.white },
  nameRow: { ...PreStyles.rowCenter, minHeight: PreDimens.p80, maxHeight: PreDimens.p100 },
  name: { flex: 1, fontSize: PreDimens.p40, lineHeight: PreDimens.p50, color: PreColors.tvBlack4 },
  toggle: { marginRight: -PreDimens.p20, padding: PreDimens.p20 },
  icon: { width: PreDimens.p36, height: PreDimens.p36 },
  styleRow: {
    ...PreStyles.rowCenter,
    paddingBottom: PreDimens.p16,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  style: { ...PreStyles.tvGray28, flex: 1 },
  unit: { fontSize: PreDimens.p28, color: PreColors.tvOrange },
  price: { fontSize: PreDimens.p40, fontWeight: 'bold' },
  entry: { ...PreStyles.centerRow, flexGrow: 1, height: PreDimens.p96, gap: PreDimens.p8 },
  chosen: {
    fontSize: PreDimens.p32,
    lineHeight: PreDimens.p100,
    textAlign: 'center',
    color: PreColors.white,
    backgroundColor: PreColors.bgLighOrange8,
  },
});
