/*
 * Supplies the pieces the compare dialogs' pages are built from: the swipe hint, boxes for empty
 * and loading pages, a pressable header picture, and a wrapper that restyles product views. Boxes
 * and header picture share one width and base style, so that pages of different drafts line up
 * while swiping. The wrapper hands its look down through `DetailLook`, so the views inside need no
 * styling props of their own.
 */
import { Colors } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type ReactNode, useMemo } from 'react';
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SkuPicture } from '../../../sku/components/ChoiceRow';
import { DetailLook } from '../../../sku/components/DetailLook';
import { compareStyles } from '../../compareStyles';
import { DraftContrastImages } from '../../DraftContrastImages';

const { fill_width, p12, p20, p26, p28, p30, p32, p48, p60, p100, p120, p240, p520, p700 } = PreDimens;

/**
 * Leaves half of p60 free at either side of a centred box.
 */
export const contentWidth = fill_width - p60;

/**
 * The caller's style comes last, so `SwipeHintBar` can turn the plain row into a bar laid over its
 * parent.
 */
export const SwipeHint = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[compareStyles.centered, styles.hint, style]}>
    <Image source={DraftContrastImages.left_sliding} style={styles.hintIcon} />
    <Text style={styles.hintText}>左滑对比查看</Text>
  </View>
);

/** Over the bottom of its parent. */
export const SwipeHintBar = () => <SwipeHint style={styles.hintBar} />;

export const EmptyBox = ({
  text,
  style,
  children,
}: {
  text: string;
  style: ViewStyle;
  /**
   * Drawn after the text; `NoItem` uses it to lay the hint bar over the box.
   */
  children?: ReactNode;
}) => (
  <View style={[compareStyles.centered, styles.box, style]}>
    <Image source={DraftContrastImages.empty} style={styles.emptyPicture} />
    <Text style={styles.emptyText}>{text}</Text>
    {children}
  </View>
);

/**
 * The bottom padding equals the hint bar's height, so picture and text are centred in the
 * remaining p420 (520 less 100) and not behind the bar.
 */
export const NoItem = () => (
  <EmptyBox text="该空间未搭配此类商品" style={styles.noItem}>
    <SwipeHintBar />
  </EmptyBox>
);

/** The loading view fills its parent, which in a scroll view has no height of its own. */
export const LoadingBox = ({ children }: { children: ReactNode }) => (
  <View style={[styles.box, styles.loading]}>{children}</View>
);

export const HeaderPicture = ({
  uri,
  height,
  onPress,
}: {
  uri?: string;
  height: number;
  onPress(): void;
}) => (
  <Press aria-label="查看大图" guard={1500} onPress={onPress} style={styles.box}>
    <SkuPicture uri={uri} resizeMode="cover" style={{ width: contentWidth, height }} />
    <SwipeHintBar />
  </Press>
);

interface OnBackdropProps {
  /**
   * If left out, no width is set and a key takes the room its text needs.
   */
  keyWidth?: number;
  /** Kept free at the right of an attribute. */
  attributeInset?: number;
  children: ReactNode;
}

/** Renders the product pages' views in white, for the pop-up's dark backdrop. */
export function OnBackdrop({ keyWidth, attributeInset = p30, children }: OnBackdropProps) {
  // Keeps the same look object while both inputs are unchanged, so that a mere re-render of the
  // wrapper does not hand a new value to the views below. Any further prop read in here has to
  // join the dependency list, or the look goes stale.
  const look = useMemo(
    (): DetailLook => ({
      text: { color: Colors.White },
      line: { borderBottomWidth: PreDimens.PIXEL, borderColor: 'rgba(255,255,255,0.3)' },
      attribute: { marginRight: attributeInset },
      attributeKey: { width: keyWidth },
      craftPicture: { width: p120, height: p120 },
      pieceLabel: { fontWeight: 'bold' },
      piecePicture: { borderWidth: PreDimens.PIXEL, borderColor: Colors.Thin },
    }),
    [keyWidth, attributeInset],
  );
  return <DetailLook value={look}>{children}</DetailLook>;
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', gap: p12 },
  hintBar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: p100,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  hintIcon: { width: p48, height: p32 },
  hintText: { fontSize: p26, color: Colors.White },
  box: { width: contentWidth, alignSelf: 'center', backgroundColor: Colors.White },
  noItem: { height: p520, paddingBottom: p100 },
  loading: { height: p700 },
  emptyPicture: { width: p240, height: p240 },
  emptyText: { marginTop: p20, fontSize: p28, color: Colors.LightDark },
});
