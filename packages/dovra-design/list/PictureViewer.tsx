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
import { Pager } from './Pager';
import { ZoomView } from './ZoomView';

export interface PictureViewerProps {
  /** The addresses, in their order. */
  pictures: readonly string[];
  initialPage?: number;
  canZoom?: boolean;
  /** Milliseconds that a picture takes to slide in. */
  slideTime?: number;
  /** The new picture in view. */
  onPage?: (index: number) => void;
  onPress?: (index: number) => void;
  onLongPress?: (index: number) => void;
  /** A picture shows whole on its page, unless these say otherwise. */
  pictureProps?: (address: string) => Pick<ImageProps, 'resizeMode' | 'style'> | undefined;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<Pager>;
}

function ViewedPicture({ address, ...props }: { address: string } & ImageProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'lost'>(address ? 'loading' : 'lost');
  if (state === 'lost') return <Image source={emptyRoom} resizeMode="contain" style={styles.picture} />;
  return (
    <>
      <Image
        source={{ uri: address }}
        resizeMode="contain"
        {...props}
        style={[styles.picture, props.style]}
        onLoad={() => setState('shown')}
        onError={() => setState('lost')}
      />
      {state === 'loading' ? <ActivityIndicator color="white" style={StyleSheet.absoluteFill} /> : null}
    </>
  );
}

/** Pictures one at a time, to be enlarged and swiped through. */
export function PictureViewer(props: PictureViewerProps) {
  const { pictures, initialPage = 0, canZoom = true, onPage, onPress, onLongPress, pictureProps } = props;
  const [current, setCurrent] = useState(initialPage);
  return (
    <Pager
      ref={props.ref}
      count={pictures.length}
      initialPage={initialPage}
      slideTime={props.slideTime}
      style={[styles.viewer, props.style]}
      onPage={(index) => {
        setCurrent(index);
        onPage?.(index);
      }}
      renderPage={(index) => (
        <ZoomView enabled={canZoom && index === current} style={styles.page}>
          <Press
            onPress={onPress && (() => onPress(index))}
            onLongPress={onLongPress && (() => onLongPress(index))}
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
