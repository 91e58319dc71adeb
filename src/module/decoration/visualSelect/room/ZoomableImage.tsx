import { Press, ZoomView } from 'dovra-design/core';
import { useCallback, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

/** Give it the address as its key, so each picture starts unzoomed. */
export function ZoomableImage({ uri, onPress }: { uri?: string; onPress(): void }) {
  const [isLoaded, setIsLoaded] = useState(false);
  const onLoad = useCallback(() => setIsLoaded(true), []);
  return (
    <ZoomView enabled={isLoaded} maxScale={2} style={StyleSheet.absoluteFill}>
      <Press aria-label="效果图" style={StyleSheet.absoluteFill} onPress={onPress}>
        {!!uri && (
          <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} onLoad={onLoad} />
        )}
      </Press>
    </ZoomView>
  );
}
