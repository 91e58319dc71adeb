/*
 * Lays out picture addresses as pages of a pager, each a zoom view around a pressable around the
 * picture. The pager owns the current index and reports it to `renderPage`, which enables zoom on
 * the current page alone, so a picture returns to its own size once it is swiped away. A picture
 * shows a spinner until it has loaded, and gives way to a placeholder when loading fails or its
 * address is empty.
 */
import { type Ref, useState } from 'react';
import {
  ActivityIndicator,
  Image,
  type ImageProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Press } from '../core/Press';
import emptyRoom from '../picture/images/default_img.png';
import { useLost } from '../picture/useLost';
import { Pager } from './Pager';
import { ZoomView } from './ZoomView';

export interface PictureViewerProps {
  /** The addresses, in their order; without any the placeholder shows alone. */
  pictures?: readonly string[] | null;
  initialPage?: number;
  canZoom?: boolean;
  /** Milliseconds that a picture takes to slide in. */
  slideTime?: number;
  /** Called when another picture comes into view. */
  onPage?: (index: number) => void;
  /**
   * Also called for a placeholder: with no pictures at all, a press reports index 0.
   */
  onPress?: (index: number) => void;
  /**
   * Not called for a page whose address is empty.
   */
  onLongPress?: (index: number) => void;
  /** Overrides the default, which fits the whole picture on its page. */
  pictureProps?: (address: string) => Pick<ImageProps, 'resizeMode' | 'style'> | undefined;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes straight to the pager, so its methods are the viewer's.
   */
  ref?: Ref<Pager>;
}

/**
 * Keeps the loading state of one address. The viewer keys it by address, so a changed address
 * starts again with the spinner and without an old failure.
 */
function ViewedPicture({ address, ...props }: { address: string } & ImageProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const [isLost, setIsLost] = useLost<true>();
  // Must stay below the hooks, whose order may not depend on the address.
  if (isLost || !address) return <Image source={emptyRoom} resizeMode="contain" style={styles.picture} />;
  return (
    <>
      <Image
        source={{ uri: address }}
        resizeMode="contain"
        {...props}
        style={[styles.picture, props.style]}
        onLoad={() => setIsLoaded(true)}
        onError={() => setIsLost(true)}
      />
      {isLoaded ? null : <ActivityIndicator color="white" style={StyleSheet.absoluteFill} />}
    </>
  );
}

/** Pictures one at a time, to be enlarged and swiped through. */
export function PictureViewer(props: PictureViewerProps) {
  const { canZoom = true, onPress, onLongPress, pictureProps } = props;
  // A missing or empty list becomes one empty address, so the pager has a page on which the
  // placeholder can show.
  const pictures: readonly string[] = props.pictures?.length ? props.pictures : [''];
  return (
    <Pager
      ref={props.ref}
      count={pictures.length}
      initialPage={props.initialPage}
      slideTime={props.slideTime}
      style={[styles.viewer, props.style]}
      onPage={props.onPage}
      renderPage={(index, isCurrent) => (
        <ZoomView enabled={canZoom && isCurrent} style={styles.page}>
          <Press
            onPress={onPress && (() => onPress(index))}
            onLongPress={onLongPress && pictures[index] ? () => onLongPress(index) : undefined}
            style={styles.page}
          >
            <ViewedPicture
              key={pictures[index]}
              address={pictures[index]}
              {...pictureProps?.(pictures[index])}
            />
          </Press>
        </ZoomView>
      )}
    />
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: 'black' },
  page: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
