import { useLost } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { useState } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNewest } from '@/services/bus/useNewest';

interface PictureProps extends Pick<ImageProps, 'resizeMode' | 'borderRadius'> {
  source: { uri: string };
  /** Shown until the first picture has loaded. */
  placeholderSource?: string;
  style?: StyleProp<ViewStyle>;
  /** After a failure too. */
  onLoadFinish?(): void;
}

/** Keeps the last picture that loaded on screen until the next one has. */
export function VisualImageWithPlaceholder({
  source,
  placeholderSource,
  style,
  onLoadFinish,
  ...look
}: PictureProps) {
  const [placeholder, setPlaceholder] = useState(placeholderSource);
  const [lost, setLost] = useLost<string>();
  // Stable, because an image loads again when its handlers change.
  const onLoad = useNewest(() => setPlaceholder(source.uri));
  const onError = useNewest(() => setLost(source.uri));
  const onLoadEnd = useNewest(() => onLoadFinish?.());
  return (
    <View style={[styles.ground, style]}>
      {lost === source.uri ? null : (
        <Image
          {...look}
          source={source}
          fadeDuration={0}
          style={StyleSheet.absoluteFill}
          onLoad={onLoad}
          onError={onError}
          onLoadEnd={onLoadEnd}
        />
      )}
      {!!placeholder && placeholder !== source.uri && (
        <Image {...look} source={{ uri: placeholder }} fadeDuration={0} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: PreColors.white } });
