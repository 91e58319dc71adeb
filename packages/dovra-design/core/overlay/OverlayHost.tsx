import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { joinOverlay, newestRoot, overlayEntries, watchOverlay } from './overlay';

/** Renders what `overlay` shows, above all pages and their dialogs. Each root of a bundle ends in one. */
export function OverlayHost() {
  const [own] = useState(() => ({}));
  useLayoutEffect(() => joinOverlay(own), [own]);
  const entries = useSyncExternalStore(watchOverlay, overlayEntries).filter(
    ({ root = newestRoot() }) => root === own,
  );
  if (!entries.length) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      {entries.map(({ key, view }) => (
        <View key={key} style={[StyleSheet.absoluteFill, styles.entry]}>
          {view}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 10000, pointerEvents: 'box-none' },
  entry: { pointerEvents: 'box-none' },
});
