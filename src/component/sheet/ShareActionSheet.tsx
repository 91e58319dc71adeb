/*
 * Draws the share targets in a row inside a PreActionSheet and hands the pressed one to the
 * caller. It holds no open state: the ref goes straight to the inner sheet, and the caller opens
 * it through that.
 */
import { PreActionSheet, PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import type { Ref } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { bundleTraits } from '../bundleTraits';
import { type ShareTarget, shareTargets } from './shareTargets';

interface ShareActionSheetProps {
  /** Offers the first target only. */
  single?: boolean;
  /** Does the sharing, and closes the sheet when that is done. */
  actionButton?: (target: ShareTarget) => void;
  /**
   * '1' is the only reason passed from here.
   */
  onClose?: (reason: '1') => void;
  /** Accepted for callers that pass it; unused. */
  modalRef?: string;
  ref?: Ref<ShareActionSheet>;
}

/**
 * Shares its name with the component: one is a type, the other a value, so a single import gives
 * both the JSX tag and the type for its ref.
 */
export type ShareActionSheet = PreActionSheet;

/** Asks where to share. */
export function ShareActionSheet({ single, actionButton, onClose, ref }: ShareActionSheetProps) {
  // Both must hold: a bundle whose readsSingleShare is false ignores single and offers every
  // target. It is read on each render, so a bundle name set after this module loads still counts.
  const isSingle = single && bundleTraits().readsSingleShare;
  // slice(0, 1) keeps the first target, while slice(0, undefined) keeps the whole list. A press
  // doesn't close the sheet.
  const renderContent = () => (
    <>
      <Text style={styles.heading}>分享到</Text>
      <View style={[styles.row, isSingle && PreStyles.center]}>
        {shareTargets.slice(0, isSingle ? 1 : undefined).map((target) => (
          <PreTouchLayout
            key={target.id}
            underlayColor={PreColors.transparent}
            onPress={() => actionButton?.(target)}
          >
            <Image source={target.icon} style={styles.icon} />
            <Text style={styles.name}>{target.name}</Text>
          </PreTouchLayout>
        ))}
      </View>
    </>
  );
  return (
    <PreActionSheet
      ref={ref}
      modalHeight={PreDimens.p300}
      renderContent={renderContent}
      onClose={() => onClose?.('1')}
    />
  );
}

const styles = StyleSheet.create({
  heading: {
    marginTop: PreDimens.p30,
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p36,
    color: PreColors.tvGray,
    textAlign: 'center',
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: PreDimens.p130,
    paddingVertical: PreDimens.p40,
  },
  icon: { width: PreDimens.p100, height: PreDimens.p100 },
  name: {
    marginTop: PreDimens.p12,
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p32,
    color: PreColors.tvBlack,
    textAlign: 'center',
  },
});
