import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { overlayEntries, watchOverlay } from './overlay';
import { chooseHost, TopLayer } from './TopLayer';

type Host = (isDrawing: boolean) => void;

let hosts: Host[] = [];

function changeHosts(next: Host[]) {
  hosts = next;
  const chosen = chooseHost(hosts);
  for (const host of hosts) host(host === chosen);
}

/** Renders what `overlay` shows. Each root of a bundle holds one, and so does each modal window. */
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
    <TopLayer>
      {entries.map(({ key, view }) => (
        <View key={key} style={[StyleSheet.absoluteFill, styles.entry]}>
          {view}
        </View>
      ))}
    </TopLayer>
  );
}

const styles = StyleSheet.create({ entry: { pointerEvents: 'box-none' } });
