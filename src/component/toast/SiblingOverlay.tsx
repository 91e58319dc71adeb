/*
 * Shows toasts and loading layers from plain function calls. Each one becomes an overlay of the
 * kit whose id goes on a stack shared by the whole module, and removal takes the id on top. The
 * capitalised show functions also start a timer for the removal, while the `add` functions leave
 * it to the caller.
 */
import { failureMark, LoadingPicture, Notice, newestRoot, overlay, successMark } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { loadingPictures } from './loadingPictures';

const passingTime = 2000;
const longestLoading = 10_000;

/** The bundle's open overlays, the newest last. */
const open: number[] = [];

/**
 * The id must be kept, since `destroySibling` can hide only what is on the stack.
 */
function add(view: ReactNode, root?: object): void {
  open.push(overlay.show(view, undefined, root));
}

/** A timer removes the newest overlay, whoever added it. */
const removeAfter = (ms: number) => setTimeout(SiblingOverlay.destroySibling, ms);

/** Toasts and loading indicators above all pages, for code outside of components. */
export const SiblingOverlay = {
  // These methods name `SiblingOverlay` instead of `this`, because `OverlayToast` hands them out
  // as loose functions.
  Info(text?: string): void {
    SiblingOverlay.addTextInfo(text);
    removeAfter(passingTime);
  },
  Success(text?: string, subText?: string): void {
    SiblingOverlay.addInfo(text, subText, 'success');
    removeAfter(passingTime);
  },
  Error(text?: string, subText?: string): void {
    SiblingOverlay.addInfo(text, subText, 'error');
    removeAfter(passingTime);
  },
  // The timer is an upper limit for a loading layer that no `StopLoading` ends.
  Loading(kind?: string): void {
    SiblingOverlay.addLoading(kind);
    removeAfter(longestLoading);
  },
  // The wrapper looks the method up when called; while this object is being built,
  // `SiblingOverlay` can't be read yet.
  StopLoading: (): void => SiblingOverlay.destroySibling(),

  addLoading(kind?: string): void {
    add(
      <View style={[styles.layer, styles.shade]}>
        <LoadingPicture size={100} speed={1.5} pictures={loadingPictures(kind)} />
      </View>,
      // It covers no page that opens above.
      newestRoot(),
    );
  },
  addTextInfo(text?: string): void {
    add(
      <View style={[styles.layer, styles.untouchable]}>
        <Notice text={text} style={[styles.box, styles.textBox]} />
      </View>,
    );
  },
  // Any `kind` but 'error', even a missing one, gets the success mark.
  addInfo(text?: string, subText?: string, kind?: string): void {
    add(
      <View style={[styles.layer, styles.untouchable]}>
        <Notice text={text} subText={subText} style={[styles.box, styles.iconBox]}>
          <Image source={kind === 'error' ? failureMark : successMark} style={styles.icon} />
        </Notice>
      </View>,
    );
  },
  // A timer may fire after `StopLoading` has taken the last overlay; the check turns that call
  // into nothing.
  destroySibling(): void {
    if (open.length) overlay.hide(open.pop());
  },
};

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  shade: { backgroundColor: '#00000088' },
  untouchable: { pointerEvents: 'none' },
  box: { borderRadius: 8, backgroundColor: 'rgba(51, 51, 51, 0.9)' },
  textBox: { minWidth: 120, maxWidth: '80%', paddingVertical: 12, paddingHorizontal: 16 },
  iconBox: { minWidth: 130, maxWidth: 220, alignItems: 'center', padding: 16 },
  icon: { width: 28, height: 28, marginBottom: 12 },
});
