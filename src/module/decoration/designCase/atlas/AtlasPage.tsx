/*
 * Lays out the full-screen atlas: the picture viewer at the back and, over it, the title bar,
 * tabs, counter and optional panel. The pages pass in pictures, texts and callbacks; the one state
 * kept here is whether the overlay is hidden. A tap on the viewer flips that state unless the
 * caller brings its own `onClick`.
 */
import { NavigationBar, type NavigationBarProps } from 'dovra-design';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LightStatusBar } from '@/component/page';
import { AtlasPanel, type AtlasPanelProps } from './AtlasPanel';
import { DnaBigImageViewer, type DnaBigImageViewerProps } from './DnaBigImageViewer';

interface AtlasPageProps extends Pick<NavigationBarProps, 'title' | 'leftImage' | 'leftIconStyle'> {
  onBack(): void;
  /** Until the case has loaded only the title bar shows. */
  isLoaded: boolean;
  /** Without `onClick` a tap switches the big-picture mode. */
  viewer: Omit<DnaBigImageViewerProps, 'onClick'> & { onClick?(): void };
  /** A new value starts a new viewer. */
  viewerKey?: number;
  tabs?: ReactNode;
  counter: string;
  /**
   * Sits inside the counter's row, so an absolutely placed link is laid out against that row and
   * not against the page.
   */
  counterLink?: ReactNode;
  /** None in a read-only atlas. */
  panel?: AtlasPanelProps;
}

/** What the atlas of a whole house and that of one room have in common. */
export function AtlasPage({ title, isLoaded, viewer, panel, ...props }: AtlasPageProps) {
  // Belongs to the page and not to the viewer, so a new `viewerKey` restarts the viewer but leaves
  // this mode as it is.
  const [showBigImage, setShowBigImage] = useState(false);
  return (
    <View style={styles.page}>
      <LightStatusBar />
      {isLoaded && (
        <DnaBigImageViewer
          key={props.viewerKey}
          {...viewer}
          onClick={viewer.onClick ?? (() => setShowBigImage(!showBigImage))}
          imagePageChange={(index) => {
            // Turning a page ends the big-picture mode, so the counter and tabs come back with the
            // picture they describe. The wrapper has to follow the `viewer` spread, which would
            // otherwise put the caller's bare handler back.
            setShowBigImage(false);
            viewer.imagePageChange(index);
          }}
        />
      )}
      {!showBigImage && (
        <>
          <NavigationBar
            title={title || '预览效果'}
            textStyle={styles.title}
            style={styles.bar}
            noLine
            leftImage={props.leftImage}
            leftIconStyle={props.leftIconStyle}
            onLeftClick={props.onBack}
          />
          {isLoaded && props.tabs}
          {isLoaded && (
            <View style={[styles.bottom, !panel && styles.raised]}>
              <View style={[PreStyles.center, styles.counter]}>
                <Text style={PreStyles.tvNormalWhite}>{props.counter}</Text>
                {props.counterLink}
              </View>
              {panel && <AtlasPanel {...panel} />}
            </View>
          )}
        </>
      )}
    </View>
  );
}

/**
 * `raised` keeps free the `p366` that AtlasPanel takes as its height, so the counter keeps its
 * place in an atlas without a panel.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.bgBlackDark },
  bar: { backgroundColor: PreColors.modal_transparent },
  title: { color: PreColors.white },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  raised: { bottom: PreDimens.p366 },
  counter: { height: PreDimens.p80 },
});
