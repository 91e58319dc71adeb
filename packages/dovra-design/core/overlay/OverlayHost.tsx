import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { overlayEntries, watchOverlay } from './overlay';

type Host = (isDrawing: boolean) => void;

let hosts: Host[] = [];

/** The newest root lies above the others. */
function changeHosts(next: Host[]) {
  hosts = next;
  for (const host of hosts) host(host === hosts.at(-1));
}

/** Renders what `overlay` shows, above all pages and their dialogs. Each root of a bundle ends in one. */
export function OverlayHost() {
  const [isDrawing, setIsDrawing] = useState(false);
  useLayoutEffect(() => {
    const host: Host = (value) => setIsDrawing(value);
    changeHosts([...hosts, host]);
    return () => changeHosts(hosts.filter((other) => other !== host));
  }, []);
  const entries = useSyncExternalStore(watchOverlay, overlayEntries);
  if (!isDrawing || !entries.length) return null;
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
