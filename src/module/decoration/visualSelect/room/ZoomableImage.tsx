import { Picture, Press, ZoomView } from 'dovra-design/core';
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

/** Give it the address as its key, so each picture starts unzoomed. */
export function ZoomableImage({ uri, onPress }: { uri?: string; onPress(): void }) {
  const [isLoaded, setIsLoaded] = useState(false);
  const { width, height } = useWindowDimensions();
  // Covering an upright screen would cut off most of the room.
  const resizeMode = width > height ? 'cover' : 'contain';
  const onLoad = useCallback(() => setIsLoaded(true), []);
  return (
    <ZoomView enabled={isLoaded} maxScale={2} style={StyleSheet.absoluteFill}>
      <Press aria-label="效果图" style={StyleSheet.absoluteFill} onPress={onPress}>
        {!!uri && (
          <Picture
            fallback={null}
            source={{ uri }}
            resizeMethod="auto"
            resizeMode={resizeMode}
            style={StyleSheet.absoluteFill}
            onLoad={onLoad}
          />
        )}
      </Press>
    </ZoomView>
  );
}
